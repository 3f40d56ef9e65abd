import { readHistory } from "@/records/gateHistory";
import { isMoving } from "@/records/isMoving";
import type { StatusDictionary } from "@/records/types";
import { parseCommands } from "@/ui";

export type GateOrder = "HALF-OPEN" | "CLOSE" | "OPEN";

/** Who uses a remote sees what the gate does. */
type Told = GateOrder | "STOP" | "REMOTE";

const obedience: Record<Told, RegExp> = {
  OPEN: /^open/,
  CLOSE: /^clos/,
  "HALF-OPEN": /^(half-open|opening|closing)$/,
  STOP: /^(?!open|clos|half)/,
  REMOTE: /^/,
};

/** Whether a gate in this state does, or has done, what it was told. */
export const isObeying = (order: Told, status = "") => obedience[order].test(status);

/** Whether a gate ends where this order leads: of two stops in the same direction it may be on its way to the other. */
export function leadsTo(order: GateOrder | "STOP", statuses: StatusDictionary): boolean {
  const status = String(statuses.status);
  const [newest = order] = parseCommands(String(statuses.__json_commands_history));
  return isObeying(order, status) && (!isMoving(status) || newest.toUpperCase() === order);
}

/** What a gate has been told since it stood like this, newest first. */
export function toldSince(before: StatusDictionary, now: StatusDictionary): Told[] {
  const history = readHistory(now.__json_commands_history);
  const earlier = readHistory(before.__json_commands_history).map((entry) => JSON.stringify(entry));
  const known = history.findIndex((_, place) =>
    history.slice(place).every((entry, at) => JSON.stringify(entry) === earlier[at]),
  );
  const news = known < 0 ? history : history.slice(0, known);
  const told = news.map(({ cmd, src }) => (src === "remote" ? "REMOTE" : String(cmd).toUpperCase()));
  return told.filter((order): order is Told => order in obedience);
}
