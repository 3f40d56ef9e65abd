import { commandDevice } from "@/cloud/commands/commandDevice";
import type { StatusDictionary } from "@/records/types";
import type { ActionFields, ObjectView } from "../useObject";

export interface Outcome {
  /** What the device will report once it has obeyed. It shows at once, as long as the command doesn't fail. */
  expected?: StatusDictionary;
  /** What it will report in the end, where it shows on its way how far it is. */
  destination?: StatusDictionary;
  /** The status that the command decides, when none is expected: of two commands about the same the later counts. */
  about?: string;
  /** Goes out before what waits. */
  isUrgent?: boolean;
}

/** Answers whether the cloud took the command. When it didn't, the user has been told. */
export type Command = (action: string, fields?: ActionFields, outcome?: Outcome) => Promise<boolean>;

/**
 * Commands for what a device shall be: states, levels, modes. Quick ones end in what was asked for last. What must
 * go out at once, and never twice, goes through `impulseOf`.
 */
export function commandOf({ itemId }: Pick<ObjectView, "itemId">): Command {
  return (action, fields, outcome) => commandDevice({ id: itemId, action, fields, ...outcome });
}
