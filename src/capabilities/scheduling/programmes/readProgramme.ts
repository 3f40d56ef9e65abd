import { readInTurn } from "@/cloud/aims/pursueAim";
import type { RecordId } from "@/records/types";
import { programmeAim } from "./programmeAim";

/** Reads the programme that the cloud runs for a device, and shows it: another phone may have changed it. */
export const readProgramme = (device: RecordId) => readInTurn(programmeAim, device);
