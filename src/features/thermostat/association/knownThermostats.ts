import { createContext } from "react";
import type { RecordId } from "@/records/types";

/** The thermostats that the home had before the new one's key was registered. */
export const KnownThermostats = createContext<{ current: readonly RecordId[] }>({ current: [] });

export const WALL_THERMOSTAT = "Thermostat_482342";
