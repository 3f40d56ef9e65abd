import { readInTurn } from "@/cloud/aims/pursueAim";
import type { RecordId } from "@/records/types";
import { programmeAim } from "./programmeAim";

/** Shows the programme that the server runs for a device, which another phone may have changed. */
export const readProgramme = (device: RecordId) => readInTurn(programmeAim, device);
