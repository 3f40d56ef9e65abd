import { readHistory } from "@/records/gateHistory";
import { isMoving } from "@/records/isMoving";
import type { StatusDictionary } from "@/records/types";
import { parseCommands } from "@/ui";

export type GateOrder = "HALF-OPEN" | "CLOSE" | "OPEN";

/** "REMOTE" is any order of a remote control. It always counts as obeyed: whoever uses a remote sees the gate. */
type Told = GateOrder | "STOP" | "REMOTE";

const obedience: Record<Told, RegExp> = {
  OPEN: /^open/,
  CLOSE: /^clos/,
  "HALF-OPEN": /^(half-open|opening|closing)$/,
  STOP: /^(?!open|clos|half)/,
  REMOTE: /^/,
};

const isTold = (order: string): order is Told => order in obedience;

/** Whether a gate in this state does, or has done, what it was told. */
export const isObeying = (order: Told, status = "") => obedience[order].test(status);

/**
 * Whether a gate has come to where this order leads, or is on its way there. A gate that opens may also be on its way
 * to half-open: the last order in its history tells which. If the gate's movement contradicts that order, the history
 * is out of date, and is ignored.
 */
export function leadsTo(order: GateOrder | "STOP", statuses: StatusDictionary): boolean {
  const status = String(statuses.status);
  const [newest = ""] = parseCommands(String(statuses.__json_commands_history));
  const told = newest.toUpperCase();
  const isElsewhere = isMoving(status) && told !== order && isTold(told) && isObeying(told, status);
  return isObeying(order, status) && !isElsewhere;
}

/** What a gate has been told since its statuses were `before`, newest first. */
export function toldSince(before: StatusDictionary, now: StatusDictionary): Told[] {
  const write = (entry: object) => JSON.stringify(entry);
  const earlier = readHistory(before.__json_commands_history).map(write);
  const news = readHistory(now.__json_commands_history).filter((entry) => {
    // Two presses in the same second have equal entries.
    const place = earlier.indexOf(write(entry));
    if (place >= 0) earlier.splice(place, 1);
    return place < 0;
  });
  const told = news.map(({ cmd, src }) => (src === "remote" ? "REMOTE" : String(cmd).toUpperCase()));
  return told.filter(isTold);
}
