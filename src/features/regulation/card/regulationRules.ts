import type { StatusDictionary } from "@/records/types";

export type Way = "increase" | "decrease";

/** The mode whose setpoint the regulation heats to. In automatic mode, the programme chooses it. */
export function modeInForce({ __th_mode: mode, __th_auto_mode: chosen }: StatusDictionary) {
  return mode === "auto" ? chosen : mode;
}

/** The time at which a boost ends, as a clock shows it: "09:05" for the cloud's "9h5". */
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
