import { commandDevice, type DeviceCommand } from "@/cloud/commands/commandDevice";
import type { ActionFields, ObjectView } from "../useObject";

/** What a command leads to, and how it is sent. */
export type Outcome = Omit<DeviceCommand, "id" | "action" | "fields">;

/** Resolves to whether the command went well. Otherwise the user has been told. */
export type Command = (action: string, fields?: ActionFields, outcome?: Outcome) => Promise<boolean>;

/**
 * Commands for what a device shall be: states, levels, modes. Of several quick ones, the last counts. Commands that
 * must go out at once, and never twice, go through `impulseOf`.
 */
export function commandOf({ itemId }: Pick<ObjectView, "itemId">): Command {
  return (action, fields, outcome) => commandDevice({ id: itemId, action, fields, ...outcome });
}
