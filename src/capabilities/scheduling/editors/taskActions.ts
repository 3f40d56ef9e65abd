import type { ScriptAction } from "@/device/tasks/types";
import type { AnyId } from "@/records/types";
import type { ActionSwitch, ActionSwitches } from "../tasks/switches";

/** What a task can do to a device of one type. */
export interface TaskActions {
  /** All are on at first. */
  switches: ActionSwitches;
  /** Its one action needs no switch. */
  isFixed?: boolean;
  /** A line above the switches. */
  note?: string;
}

const onOff = (label: string, channel = ""): ActionSwitch => ({
  actionNames: [`OFF${channel}`, `ON${channel}`],
  value: true,
  label,
});

const TypeLightActions: TaskActions = { switches: { ONOFF: onOff("ON_OFF_LIGHT") } };

const Type2ChLightsActions: TaskActions = {
  switches: { S1ONOFF: onOff("ON_OFF_LIGHT", " S1"), S2ONOFF: onOff("ON_OFF_LIGHT", " S2") },
};

const TypePlugActions: TaskActions = { switches: { ONOFF: onOff("ON_OFF") }, note: "voilà" };

const TypeKavelaModuleGateActions: TaskActions = {
  switches: { S1OPEN: { actionNames: ["OPEN S1", "OPEN S1"], value: true, label: "OPEN_GATE_FULL" } },
  isFixed: true,
};

/** Does what the page says that opens the editor. */
const TypeKavelaModuleShutterActions: TaskActions = { switches: {} };

/** By type name; a group goes by that of its members. */
export const taskActions: Record<string, TaskActions> = {
  KavelaLight: TypeLightActions,
  EzspLight: TypeLightActions,
  Kavela2ChLight: Type2ChLightsActions,
  KavelaPlugIn: TypePlugActions,
  KavelaPlugOut: TypePlugActions,
  SwitchEzsp: TypePlugActions,
  KavelaModuleGate: TypeKavelaModuleGateActions,
  KavelaModuleShutter: TypeKavelaModuleShutterActions,
};

/** The scenario that the switches, and an action without a switch, make. */
export function toScript(objectId: AnyId, switches: ActionSwitches, action?: string): ScriptAction[] {
  const call = { type: "call" as const, objectId: String(objectId), oArgs: [] };
  const steps: ScriptAction[] = Object.values(switches).map(({ actionNames: [off, on], value }) => ({
    ...call,
    action: value ? on : off,
    mArgs: [],
  }));
  return action ? [...steps, { ...call, action }] : steps;
}
