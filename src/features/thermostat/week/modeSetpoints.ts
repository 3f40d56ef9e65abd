import type { StatusDictionary } from "@/records/types";
import { readJson } from "./readJson";

/** Setpoint by mode, in °C. What was chosen on a wheel is stored as text. */
export type ModeSetpoints = Readonly<Record<string, number | string>>;

export const MODE_SETPOINTS = "__user_modesetpoints";

const defaultSetpoints: ModeSetpoints = { ECO: 17, COMFORT: 19, OFF: 5.5, HOLIDAY: 12 };

/** The setpoints of a thermostat's modes, in the order in which the server lists them. */
export function readModeSetpoints({ [MODE_SETPOINTS]: text }: StatusDictionary): ModeSetpoints {
  const stored = readJson(text);
  return stored && typeof stored === "object" ? (stored as ModeSetpoints) : defaultSetpoints;
}
