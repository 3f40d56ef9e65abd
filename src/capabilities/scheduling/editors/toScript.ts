import type { ActionSwitches } from "@/device/tasks/plan";
import type { ScriptAction } from "@/device/tasks/types";
import type { AnyId } from "@/records/types";

/** Returns the scenario that does what the switches say, then `action`, which has no switch. */
export function toScript(objectId: AnyId, switches: ActionSwitches, action?: string): ScriptAction[] {
  const call = { type: "call" as const, objectId: String(objectId), oArgs: [] };
  const steps: ScriptAction[] = Object.values(switches).map(({ actionNames: [off, on], value }) => ({
    ...call,
    action: value ? on : off,
    mArgs: [],
  }));
  return action ? [...steps, { ...call, action }] : steps;
}
