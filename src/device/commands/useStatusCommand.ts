import type { ObjectView } from "../useObject";
import { useCommand } from "./useCommand";

/** Sends a command and shows at once the status that it leads to. A group shows that of its first member. */
export function useStatusCommand(uObject: ObjectView) {
  const command = useCommand(uObject);
  return (action: string, status: string | undefined, statusName = "status") =>
    command(action, undefined, { expected: { [statusName]: status } });
}
