import {
  createScenario,
  createSchedulerTask,
  deleteObject,
  findByName,
  restoreSchedulerTask,
} from "@/cloud/builders";
import type { SchedulerTaskRequest as TaskCreation } from "@/cloud/builders/schedulerTasks";
import { type ServiceResult, succeeded } from "@/cloud/results";
import { buildTaskDate, formatObjectScheduleTaskTime } from "@/device/tasks/date";
import { buildScenarioName } from "@/device/tasks/names";
import { getTaskDescription } from "@/device/tasks/readTasks";
import type { SaveOutcome, ScriptAction, TimeSelection } from "@/device/tasks/types";
import type { AnyId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectByName } from "@/store/selectors";
import { endLater, inTurn } from "../inTurn";
import { readUnannounced } from "../readUnannounced";
import { dropRepair, keepRepair, type TaskRepair } from "../repairs";

export interface SchedulerTaskRequest extends Omit<TaskCreation, "scenario"> {
  objectId: AnyId;
  scriptActions: ScriptAction[];
}

const findStored = (scenarioName: string) =>
  getObjectByName(appState(), scenarioName) ?? getObjectByName(appState(), scenarioName.replaceAll(" ", "/"));

/** Creates a scenario. One that has its name still, unknown to the store, makes room and is answered too. */
async function createOnly(scenarioName: string, objectId: AnyId, script: ScriptAction[]) {
  const create = () => createScenario(String(objectId), scenarioName, script);
  const scenario = await create();
  const isTaken = scenario !== false && scenario.errMsg === "object_exists";
  if (!isTaken) return { scenario };
  const twin = await findByName(scenarioName.replaceAll(" ", "/"));
  const isGone = twin.id !== undefined && succeeded(await deleteObject(twin.id));
  return { scenario: isGone ? await create() : scenario, twin: twin.record };
}

/** Schedules that a refused save has taken apart, by task name, until they are whole again. */
const inPieces = new Map<string, TaskRepair>();

/** Makes a schedule's scenario again, and its task with the new id; answers whether the server has just that. */
async function restore({ objectId, taskName, scenarioName, task, script }: TaskRepair): Promise<boolean> {
  let scenarioId: AnyId | undefined;
  if (task && script) {
    const { scenario } = await createOnly(scenarioName, objectId, script);
    if (!succeeded(scenario)) return false;
    scenarioId = scenario.id;
  }
  const isWhole = await restoreSchedulerTask(task, { taskName, scenarioName, scenario: scenarioId });
  if (isWhole) await forget(taskName);
  return isWhole;
}

/** Restores what the app was closed in, unless somebody has saved since; answers whether nothing is left to do. */
export async function repairTask(repair: TaskRepair): Promise<boolean> {
  const { task, taskId, taskName, scenarioName } = repair;
  const { days } = formatObjectScheduleTaskTime(getTaskDescription(task ?? {})?.date);
  const isWeekly = days.length > 0 || getTaskDescription(task ?? {})?.event !== undefined;
  // A timer would start anew, long after it was meant.
  if (!isWeekly) return true;
  const present = await findByName(taskName);
  if (present.errCode !== 200) return false;
  if (present.id !== undefined && present.id !== taskId) return true;
  const scenario = await findByName(scenarioName.replaceAll(" ", "/"));
  if (scenario.errCode !== 200) return false;
  const isWhole = present.record && scenario.id === Number(getTaskDescription(present.record)?.scenarioId);
  if (isWhole) return true;
  // A save that fails meanwhile must lead back to the same schedule.
  inPieces.set(taskName, repair);
  return restore(repair);
}

async function forget(taskName: string) {
  inPieces.delete(taskName);
  await dropRepair(taskName);
}

async function saveTask(request: SchedulerTaskRequest): Promise<200 | ServiceResult> {
  const { scriptActions, ...task } = request;
  const { taskName, objectId, scenarioName } = task;
  // A server that can't even be asked is left alone: nothing would be put in the place of what goes.
  const before = await findByName(taskName);
  if (before.errCode !== 200) return { errCode: before.errCode };

  const stored = findStored(scenarioName);
  const script = stored?.scriptActions as ScriptAction[] | undefined;
  const names = { objectId, taskName, scenarioName };
  const old = inPieces.get(taskName) ?? {
    ...names,
    kind: "task",
    task: before.record,
    taskId: before.id,
    script,
  };
  await keepRepair(taskName, old);
  if (stored) await deleteObject(stored.id);
  const { scenario, twin } = await createOnly(scenarioName, objectId, scriptActions);
  if (twin && !inPieces.has(taskName)) {
    old.script = twin.scriptActions as ScriptAction[] | undefined;
    await keepRepair(taskName, old);
  }
  // A task without its scenario would run at its time and do nothing.
  const isCreated = succeeded(scenario);
  const result = isCreated ? await createSchedulerTask({ ...task, scenario: scenario.id }) : scenario;
  if (succeeded(result)) {
    await forget(taskName);
    readUnannounced();
    return 200;
  }

  if (isCreated && scenario.id !== undefined) await deleteObject(scenario.id);
  inPieces.set(taskName, old);
  const isSettled = async () => inPieces.get(taskName) !== old || restore(old);
  if (!(await isSettled())) endLater(taskName, isSettled);
  return result;
}

/** Saves tasks side by side, one of the same name after the other; answers 200 or the failed result of each. */
export const setObjectSchedulerTasks = (requests: readonly SchedulerTaskRequest[]) =>
  Promise.all(requests.map((request) => inTurn(request.taskName, () => saveTask(request))));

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
