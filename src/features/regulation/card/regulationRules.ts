import type { StatusDictionary } from "@/records/types";

export type Way = "increase" | "decrease";

/** The mode whose setpoint is in force: in automatic mode, the one that the programme has chosen. */
export function modeInForce({ __th_mode: mode, __th_auto_mode: chosen }: StatusDictionary) {
  return mode === "auto" ? chosen : mode;
}

/** The end of a boost, sent as "9h5", as a clock shows it. */
export const boostEnd = (time: unknown = "") =>
  String(time)
    .split("h")
    .map((part) => (part ? part.padStart(2, "0") : part))
    .join(":");

/** The manual setpoint one degree up or down, or `undefined` while there is none. */
export function nextSetpoint(setpoint: unknown, way: Way): number | undefined {
  const current = Number.parseFloat(String(setpoint));
  if (!Number.isFinite(current)) return undefined;
  return current + (way === "increase" ? 1 : -1);
}
