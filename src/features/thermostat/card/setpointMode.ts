import type { StatusDictionary } from "@/records/types";
import { ownMode } from "../modes";
import type { ModeSetpoints } from "../week/modeSetpoints";

interface SetpointMode {
  /** The mode to name beside the setpoint. */
  mode?: StatusDictionary[string];
  /** The mode that colours the card, once the programme has chosen one. */
  tint?: string;
}

/** The mode that heats to this setpoint. */
export function modeOfSetpoint({ setpoint }: StatusDictionary, setpoints: ModeSetpoints): string | undefined {
  const degrees = Number.parseFloat(String(setpoint));
  return Object.entries(setpoints).findLast(([, value]) => Number(value) === degrees)?.[0];
}

/** Returns the mode that a new setpoint belongs to. If it belongs to none, the card stays as it was. */
export function followSetpoint(
  before: SetpointMode,
  statuses: StatusDictionary,
  setpoints: ModeSetpoints,
): SetpointMode {
  const mode = modeOfSetpoint(statuses, setpoints);
  if (!mode) return before;
  return { mode, tint: ownMode(statuses) === "auto" ? mode : before.tint };
}
