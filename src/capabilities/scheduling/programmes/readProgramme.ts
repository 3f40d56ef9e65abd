import { readInTurn } from "@/cloud/aims/pursueAim";
import type { RecordId } from "@/records/types";
import { programmeAim } from "./programmeAim";

/** Reads a device's programme from the cloud into the store, because another phone may have changed it. */
export const readProgramme = (device: RecordId) => readInTurn(programmeAim, device);
