import { readHistory } from "@/records/gateHistory";

/** Where the thumb stands for each state of the device, as a fraction of its travel. */
export type InitPositions = Readonly<Record<string, number>> & { readonly default: number };

export const gateStates: readonly string[] = ["half-open", "closed", "open"];
export const gatePositions: InitPositions = { "half-open": 0, closed: 0.5, open: 1, default: 0.5 };

/** The text of a gate's state: "middle_35" is stopped at 35 % of its way. */
export function statusText(status: string): { key: string; percent: string } {
  const [state, percent = ""] = status.split("_");
  return { key: `motor:MOTOR_STATUS_${state}`, percent };
}

/** The stop nearest to a thumb let go at this fraction of its travel. */
export function nearestStop(fraction: number, stopCount: number): number {
  "worklet";
  if (stopCount === 2) return fraction < 0.5 ? 0 : 1;
  if (fraction < 0.25) return 0;
  return fraction < 0.75 ? 1 : 2;
}

export function startFraction(status: string | undefined, positions: InitPositions): number {
  return (
    (status !== undefined && positions[status]) || (status && status in positions ? 0 : positions.default)
  );
}

/** Names of the device's recent commands, newest first. */
export const parseCommands = (history: string | undefined): string[] =>
  readHistory(history).map(({ cmd }) => (typeof cmd === "string" ? cmd : ""));

function effectiveState(status: string, newestCommand: string | undefined): string {
  if (status === "opening" && (newestCommand === "open" || newestCommand === "half-open"))
    return newestCommand;
  if (status === "closing" && newestCommand === "close") return "closed";
  return status;
}

interface StatusStop {
  stop: number;
  /** False when only the thumb's icon follows the state. */
  movesThumb: boolean;
}

/**
 * Returns the stop that shows a gate's state on a slide with three stops, if one does. For a gate halted part-way,
 * that is the stop of the last command to open it.
 */
export function stopOfStatus(
  status: string | undefined,
  commands: readonly string[],
  positions: InitPositions,
  lastOpening: string | undefined,
): StatusStop | undefined {
  if (!status) return undefined;
  const state = effectiveState(status, commands[0]);
  const hasPosition = Boolean(positions[state]);

  if (state === "half-open") return { stop: 0, movesThumb: true };
  if (state === "closed" || state === "CLOSED") return { stop: 1, movesThumb: hasPosition };
  if (state === "open" || state === "OPEN") return { stop: 2, movesThumb: hasPosition };
  if (!state.includes("middle_")) return undefined;
  if (lastOpening === "open") return { stop: 2, movesThumb: true };
  if (lastOpening === "half-open") return { stop: 0, movesThumb: true };
  return undefined;
}

export function lastOpeningCommand(commands: readonly string[]): string | undefined {
  return commands.find((command) => command.includes("open"));
}
