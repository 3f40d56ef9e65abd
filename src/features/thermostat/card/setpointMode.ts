import type { StatusDictionary } from "@/records/types";
import type { ModeSetpoints } from "../week/modeSetpoints";

interface SetpointMode {
  /** The mode to name beside the setpoint. */
  mode?: StatusDictionary[string];
  /** The mode that colours the card, once the programme has chosen one. */
  tint?: string;
}

/** What a new setpoint says of the mode. One that no mode has leaves things as they were. */
export function followSetpoint(
  before: SetpointMode,
  statuses: StatusDictionary,
  setpoints: ModeSetpoints,
): SetpointMode {
  const setpoint = Number.parseFloat(String(statuses.setpoint));
  const match = Object.entries(setpoints).findLast(([, value]) => Number(value) === setpoint);
  if (!match) return before;
  const [mode] = match;
  return { mode, tint: statuses.mode === "auto" ? mode : before.tint };
}
