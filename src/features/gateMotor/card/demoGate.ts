import { findEntry } from "@/config/findEntry";
import type { ObjectView } from "@/device/useObject";
import { homeLog } from "@/logger";

const TRAVEL = 3000;

const travels: Record<string, { under: string; arrived?: string }> = {
  OPEN: { under: "opening", arrived: "open" },
  CLOSE: { under: "closing", arrived: "closed" },
  "HALF-OPEN": { under: "opening", arrived: "half-open" },
  STOP: { under: "middle_50" },
};

let timers: ReturnType<typeof setTimeout>[] = [];

function clearTimeouts() {
  for (const timer of timers) clearTimeout(timer);
  timers = [];
}

export function iamDemo() {
  homeLog.debug("This gate is a demonstration: nothing is sent");
}

/** Plays a command on a gate that exists on this phone only. */
export function mockAction(action: string, { updateStatus }: Pick<ObjectView, "updateStatus">) {
  clearTimeouts();
  const travel = findEntry(travels, action);
  if (!travel) return;
  const { under, arrived } = travel;
  updateStatus("status", under);
  if (arrived) timers.push(setTimeout(() => updateStatus("status", arrived), TRAVEL));
}
