import { lacksWifi } from "@/capabilities/boards";
import { findEntry } from "@/config/findEntry";
import { AUTO_LEARN_NEEDED } from "@/records/autoLearnNeeded";
import { isMoving } from "@/records/isMoving";
import type { StatusDictionary } from "@/records/types";

export type GateView = "wifiNotSet" | "ranTooLong" | "autoLearnNeeded" | "control";

/** Statuses are texts, so a flag that is down may read "0" or "false". */
export function isRaised(flag: StatusDictionary[string]): boolean {
  return Boolean(flag) && flag !== "0" && flag !== "false";
}

/** What stands in the way of driving the gate, if anything. */
export function chooseView(statuses: StatusDictionary = {}): GateView {
  if (lacksWifi(statuses)) return "wifiNotSet";
  if (isRaised(statuses.notoConnect)) return "ranTooLong";
  if (String(statuses.board_error) === AUTO_LEARN_NEEDED) return "autoLearnNeeded";
  return "control";
}

/** Returns the position to show the gate's leaves in. A moving gate is on its way to what it was last told. */
export function leafPosition(status: string | undefined, newestCommand: string | undefined) {
  if (isMoving(status) && newestCommand === "half-open") return "HALF-OPEN";
  return status === "opening" && newestCommand === "open" ? "OPEN" : status;
}

export interface LeafMove {
  /** How far the leaf opens, from 0 to 1. */
  to: number;
  /** Milliseconds. */
  duration: number;
}

const bothLeaves = (to: number, duration: number) => ({ left: { to, duration }, right: { to, duration } });

const moves: Record<string, { left: LeafMove; right: LeafMove }> = {
  OPEN: bothLeaves(1, 4000),
  "HALF-OPEN": { left: { to: 0, duration: 4000 }, right: { to: 0.5, duration: 2000 } },
  CLOSE: bothLeaves(0, 4000),
  closing: bothLeaves(0, 4000),
  closed: bothLeaves(0, 4000),
  open: bothLeaves(1, 10),
  "half-open": { left: { to: 0, duration: 10 }, right: { to: 0.5, duration: 10 } },
};

/** Returns how the leaves go to a position, or `undefined` if the position is unknown. */
export function leafMoves(position = ""): { left: LeafMove; right: LeafMove } | undefined {
  const known = findEntry(moves, position);
  if (known) return known;
  const percent = /middle_(\d+)/.exec(position)?.[1];
  return percent === undefined ? undefined : bothLeaves(Math.min(Number(percent), 100) / 100, 10);
}
