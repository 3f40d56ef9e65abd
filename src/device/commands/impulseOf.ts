import { executeAtOnce } from "@/cloud/commands/sendOnce";
import { tellCommandFailure } from "@/cloud/commands/tellCommandFailure";
import { isAnswerLost, type ServiceResult, succeeded } from "@/cloud/results";
import type { RecordId } from "@/records/types";
import { tellNoAnswer } from "@/shell/tellFailure";
import type { ActionFields, ObjectView } from "../useObject";

/** Whether the cloud took a command that went out at once. If not, the user is told. */
export function tellUnlessTaken(id: RecordId, result: ServiceResult): boolean {
  if (succeeded(result)) return true;
  // Without an answer, the device may still have moved.
  if (isAnswerLost(result)) tellNoAnswer(id);
  else tellCommandFailure(id);
  return false;
}

/**
 * Commands for what a device shall do now: stops, and impulses to doors. They go out at once, and once only. Gates have
 * their own ways: `driveGate` and `pulseGate`.
 */
export function impulseOf({ itemId }: Pick<ObjectView, "itemId">) {
  return async (action: string, fields?: ActionFields) =>
    tellUnlessTaken(itemId, await executeAtOnce(itemId, action, fields));
}
