import type { StatusDictionary } from "@/records/types";

export interface SetpointMode {
  /** The mode to name beside the setpoint. */
  mode?: string;
  /** The mode that colours the card, once the programme has chosen one. */
  tint?: string;
}

/** Setpoint by mode, in the order in which the server lists them. */
function readSetpoints(text: unknown): [mode: string, setpoint: unknown][] {
  try {
    return Object.entries(JSON.parse(String(text)) ?? {});
  } catch {
    return [];
  }
}

/** What a new setpoint says of the mode. One that no mode has leaves things as they were. */
export function followSetpoint(before: SetpointMode, statuses: StatusDictionary): SetpointMode {
  const setpoint = Number.parseFloat(String(statuses.setpoint));
  const match = readSetpoints(statuses.__user_modesetpoints).findLast(
    ([, value]) => Number(value) === setpoint,
  );
  if (!match) return before;
  const [mode] = match;
  return { mode, tint: statuses.mode === "auto" ? mode : before.tint };
}
