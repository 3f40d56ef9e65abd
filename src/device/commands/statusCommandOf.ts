import type { ObjectView } from "../useObject";
import { commandOf } from "./commandOf";

/** Sends a command and shows at once the status that it leads to. Groups show that of their first member in reach. */
export function statusCommandOf(uObject: ObjectView) {
  const command = commandOf(uObject);
  return (action: string, status: string | undefined, statusName = "status") =>
    command(action, undefined, { expected: { [statusName]: status } });
}
