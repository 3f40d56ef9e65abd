import type { ActionSwitches } from "@/device/tasks/plan";
import type { ScriptAction } from "@/device/tasks/types";
import type { AnyId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";

/** The device actions of a scenario, in their order. */
function getSwitchInitialStatus(scenarioId?: AnyId): string[] {
  const scenario = getObjectById(appState(), scenarioId);
  const script = (scenario?.scriptActions ?? []) as ScriptAction[];
  return script.flatMap((step) => (step.type === "call" ? [step.action] : []));
}

/** Sets the switches as a scenario has them; those that it doesn't name stay as they are. */
export function initSwitches(scenarioId: AnyId | undefined, switches: ActionSwitches): ActionSwitches {
  const actions = getSwitchInitialStatus(scenarioId);
  return Object.fromEntries(
    Object.entries(switches).map(([key, entry]) => {
      const action = actions.findLast((name) => entry.actionNames.includes(name));
      return [key, action === undefined ? entry : { ...entry, value: action.includes("ON") }];
    }),
  );
}

export function onSwitchToggle(key: string, switches: ActionSwitches): ActionSwitches {
  const entry = switches[key];
  return entry ? { ...switches, [key]: { ...entry, value: !entry.value } } : switches;
}
