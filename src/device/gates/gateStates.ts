import { isMoving } from "@/records/isMoving";
import type { StatusDictionary } from "@/records/types";
import { parseCommands } from "@/ui";

export type GateOrder = "HALF-OPEN" | "CLOSE" | "OPEN";

const obedience: Record<GateOrder | "STOP", RegExp> = {
  OPEN: /^open/,
  CLOSE: /^clos/,
  "HALF-OPEN": /^(half-open|opening|closing)$/,
  STOP: /^(?!open|clos|half)/,
};

/** Whether a gate in this state does, or has done, what it was told. */
export const isObeying = (order: GateOrder | "STOP", status = "") => obedience[order].test(status);

/** Whether a gate ends where this order leads: of two stops in the same direction it may be on its way to the other. */
export function leadsTo(order: GateOrder | "STOP", statuses: StatusDictionary): boolean {
  const status = String(statuses.status);
  const [newest = order] = parseCommands(String(statuses.__json_commands_history));
  return isObeying(order, status) && (!isMoving(status) || newest.toUpperCase() === order);
}
