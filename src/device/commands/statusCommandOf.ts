import type { ObjectView } from "../useObject";
import { commandOf } from "./commandOf";

/**
 * Returns a function that sends a command, and shows at once the status that the command leads to. A group shows the
 * status of its first member in reach.
 */
export function statusCommandOf(uObject: ObjectView) {
  const command = commandOf(uObject);
  return (action: string, status: string | undefined, statusName = "status") =>
    command(action, undefined, { expected: { [statusName]: status } });
}
