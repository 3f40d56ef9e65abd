import { createScenario, createSchedulerTask, deleteObject } from "@/cloud/builders";
import type { SchedulerTaskRequest as TaskCreation } from "@/cloud/builders/schedulerTasks";
import { getObjectByName } from "@/cloud/lookups";
import { type ServiceResult, succeeded } from "@/cloud/results";
import { buildTaskDate } from "@/device/tasks/date";
import { buildScenarioName } from "@/device/tasks/names";
import type { SaveOutcome, ScriptAction, TimeSelection } from "@/device/tasks/types";
import type { AnyId } from "@/records/types";

export interface SchedulerTaskRequest extends Omit<TaskCreation, "scenario"> {
  objectId: AnyId;
  scriptActions: ScriptAction[];
}

async function replaceScenario({ objectId, scenarioName, scriptActions }: SchedulerTaskRequest) {
  const old = getObjectByName(scenarioName) ?? getObjectByName(scenarioName.replaceAll(" ", "/"));
  if (old !== undefined) await deleteObject(old);
  return createScenario(String(objectId), scenarioName, scriptActions);
}

async function saveTask(request: SchedulerTaskRequest): Promise<200 | ServiceResult> {
  const scenario = await replaceScenario(request);
  // A task without its scenario would run at its time and do nothing.
  if (!succeeded(scenario)) return scenario;
  const { scriptActions: _, ...task } = request;
  const result = await createSchedulerTask({ ...task, scenario: scenario.id });
  return succeeded(result) ? 200 : result;
}

/** Saves tasks side by side; answers 200 or the failed result of each, in their order. */
export const setObjectSchedulerTasks = (requests: readonly SchedulerTaskRequest[]) =>
  Promise.all(requests.map(saveTask));

/** Creates or replaces a device's task. Seven zeros, or no days at all, make it run once. */
export async function saveOptions(
  objectId: AnyId,
  taskName: string,
  selection: TimeSelection | string,
  days: readonly AnyId[],
  scriptActions: ScriptAction[],
): Promise<SaveOutcome> {
  const task = { objectId, taskName, scenarioName: buildScenarioName(objectId, taskName), scriptActions };
  let request: SchedulerTaskRequest;
  if (typeof selection === "object" && "event" in selection) {
    const { event, offset, weatherId } = selection;
    if (weatherId === undefined || weatherId === null) return { status: "error" };
    request = { ...task, date: days.join(","), weatherId, event, offset };
  } else {
    const time = typeof selection === "string" ? selection : selection.time;
    request = { ...task, date: buildTaskDate(time || "00:00", days) };
  }
  const [outcome] = await setObjectSchedulerTasks([request]);
  return { status: outcome === 200 ? "ok" : "error" };
}
