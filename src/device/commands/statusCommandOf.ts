import type { ObjectView } from "../useObject";
import { commandOf } from "./commandOf";

/** Sends a command and shows at once the status that it leads to. A group shows that of its first member. */
export function statusCommandOf(uObject: ObjectView) {
  const command = commandOf(uObject);
  return (action: string, status: string | undefined, statusName = "status") =>
    command(action, undefined, { expected: { [statusName]: status } });
}
