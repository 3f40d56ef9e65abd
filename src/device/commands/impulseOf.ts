import { tellCommandFailure } from "@/cloud/commands/pursue";
import { isAnswerLost, succeeded } from "@/cloud/results";
import { tellNoAnswer } from "@/shell/tellFailure";
import type { ActionFields, ObjectView } from "../useObject";

/**
 * Commands for what a device shall do now: stops, and impulses to gates and doors. They go out at once, and once only.
 * Answers whether the cloud took the command. When it didn't, the user has been told.
 */
export function impulseOf({ itemId, execute }: Pick<ObjectView, "itemId" | "execute">) {
  return async (action: string, fields?: ActionFields): Promise<boolean> => {
    const result = await execute(action, fields);
    if (succeeded(result)) return true;
    // It may have moved all the same.
    if (isAnswerLost(result)) tellNoAnswer(itemId);
    else tellCommandFailure(itemId);
    return false;
  };
}
