import { createContext } from "react";
import type { RecordId } from "@/records/types";

export interface KnownThermostats {
  /** The thermostats that the home had before the new one's key was registered. */
  before: readonly RecordId[];
  /** A thermostat among `before` that is only given another Wi-Fi. */
  returning?: RecordId;
}

export const nothingKnown: KnownThermostats = { before: [] };
export const KnownThermostatsContext = createContext<{ current: KnownThermostats }>({
  current: nothingKnown,
});

export const WALL_THERMOSTAT = "Thermostat_482342";
