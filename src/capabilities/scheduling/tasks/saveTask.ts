import {
  createScenario,
  createSchedulerTask,
  deleteObject,
  findByName,
  restoreSchedulerTask,
  runsAny,
} from "@/cloud/builders";
import type { SchedulerTaskRequest as TaskCreation } from "@/cloud/builders/schedulerTasks";
import { codeOf, type ServiceResult, succeeded } from "@/cloud/results";
import { watchSignOut } from "@/cloud/session/signOuts";
import { buildTaskDate } from "@/device/tasks/date";
import { buildScenarioName } from "@/device/tasks/names";
import { getTaskDescription } from "@/device/tasks/readTasks";
import type { SaveOutcome, ScriptAction, TimeSelection } from "@/device/tasks/types";
import type { AnyId, ServerObject, StoredObject } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectByName } from "@/store/selectors";
import { endLater, inTurn } from "../inTurn";
import { awaitLateTasks } from "../lateTasks";
import { readUnannounced } from "../readUnannounced";
import { dropRepair, keepRepair, type TaskRepair } from "../repairs";

export interface SchedulerTaskRequest extends Omit<TaskCreation, "scenario"> {
  objectId: AnyId;
  scriptActions: ScriptAction[];
}

const findStored = (scenarioName: string) =>
  getObjectByName(appState(), scenarioName) ?? getObjectByName(appState(), scenarioName.replaceAll(" ", "/"));

/** Creates a scenario. One that has its name still, unknown to the store, makes room. */
async function createOnly(scenarioName: string, objectId: AnyId, script: ScriptAction[]) {
  const create = () => createScenario(String(objectId), scenarioName, script);
  const scenario = await create();
  const isTaken = scenario !== false && scenario.errMsg === "object_exists";
  if (!isTaken) return scenario;
  const twin = await findByName(scenarioName.replaceAll(" ", "/"));
  const isGone = twin.id !== undefined && succeeded(await deleteObject(twin.id));
  return isGone ? create() : scenario;
}

/** Schedules that a refused save has taken apart, by task name, until they are whole again. */
const inPieces = new Map<string, TaskRepair>();

async function keep(repair: TaskRepair) {
  inPieces.set(repair.taskName, repair);
  await keepRepair(repair.taskName, repair);
}

async function forget(taskName: string) {
  inPieces.delete(taskName);
  await dropRepair(taskName);
}

type Found = Awaited<ReturnType<typeof findByName>>;

/** Whether the server still has what a save has left there, and not what somebody has saved since. */
function isLeft({ id, record }: Found, { taskId, abandoned }: TaskRepair): boolean {
  if (!record || id === taskId) return true;
  return runsAny(record, abandoned) || getTaskDescription(record)?.scenarioId === undefined;
}

/**
 * Makes a schedule's scenario again, and its task with the new id, unless somebody has saved since; answers whether
 * nothing is left to do. Also what looks whole is made anew: the deletion of its scenario may still be on its way.
 */
async function restore(repair: TaskRepair): Promise<boolean> {
  const { objectId, taskName, scenarioName, task, script, abandoned } = repair;
  const present = await findByName(taskName);
  if (present.errCode !== 200) return false;
  if (isLeft(present, repair)) {
    for (const id of abandoned) await deleteObject(id);
    let scenarioId: AnyId | undefined;
    if (task && script) {
      const scenario = await createOnly(scenarioName, objectId, script);
      if (!succeeded(scenario) || scenario.id === undefined) return false;
      scenarioId = scenario.id;
      await keep({ ...repair, abandoned: [scenarioId] });
    }
    if (!(await restoreSchedulerTask(task, { taskName, scenarioName, scenario: scenarioId }))) return false;
  }
  await forget(taskName);
  return true;
}

/** Restores what the app was closed in; answers whether nothing is left to do. */
export async function repairTask(repair: TaskRepair): Promise<boolean> {
  if (!repair.task) return true;
  // A save that fails meanwhile must lead back to the same schedule.
  inPieces.set(repair.taskName, repair);
  return restore(repair);
}

/** The script of the schedule that a task runs. Another phone may have changed what the store holds. */
async function findScript(scenarioName: string, task: ServerObject | undefined, stored?: StoredObject) {
  if (!task || (stored && runsAny(task, [stored.id]))) return stored?.scriptActions;
  return (await findByName(scenarioName.replaceAll(" ", "/"))).record?.scriptActions;
}

async function saveTask(
  request: SchedulerTaskRequest,
  hasSignedOut: () => boolean,
): Promise<200 | ServiceResult> {
  // Before its turn came.
  if (hasSignedOut()) return { errCode: -1 };
  const { scriptActions, ...task } = request;
  const { taskName, objectId, scenarioName } = task;
  // A server that can't even be asked is left alone: nothing would be put in the place of what goes.
  const before = await findByName(taskName);
  if (before.errCode !== 200) return { errCode: before.errCode };

  const stored = findStored(scenarioName);
  const pieces = inPieces.get(taskName);
  const old: TaskRepair =
    pieces && isLeft(before, pieces)
      ? pieces
      : {
          kind: "task",
          objectId,
          taskName,
          scenarioName,
          task: before.record,
          taskId: before.id,
          script: (await findScript(scenarioName, before.record, stored)) as ScriptAction[] | undefined,
          abandoned: [],
        };
  await keepRepair(taskName, old);
  if (stored) await deleteObject(stored.id);
  const scenario = await createOnly(scenarioName, objectId, scriptActions);
  // A task without its scenario would run at its time and do nothing.
  const isCreated = succeeded(scenario);
  const scenarioId = isCreated ? scenario.id : undefined;
  const result = isCreated ? await createSchedulerTask({ ...task, scenario: scenarioId }) : scenario;
  if (succeeded(result)) {
    await forget(taskName);
    readUnannounced();
    return 200;
  }

  // What the phone has kept is taken up at the next sign-in; until then the home is somebody else's.
  if (hasSignedOut()) return result;

  const abandoned = scenarioId === undefined ? old.abandoned : [...old.abandoned, scenarioId];
  await keep({ ...old, abandoned });
  const isUnanswered = codeOf(result) === -1;
  if (isUnanswered && scenarioId !== undefined) {
    await awaitLateTasks({ objectId, taskNames: [taskName], scenarioId });
  }
  const isSettled = async () => {
    const left = inPieces.get(taskName);
    return !left || restore(left);
  };
  // The user hears at once of a server that has fallen silent.
  if (isUnanswered || !(await isSettled())) endLater(taskName, isSettled);
  return result;
}

/** Saves tasks side by side, one of the same name after the other; answers 200 or the failed result of each. */
export function setObjectSchedulerTasks(requests: readonly SchedulerTaskRequest[]) {
  const hasSignedOut = watchSignOut();
  return Promise.all(
    requests.map((request) => inTurn(request.taskName, () => saveTask(request, hasSignedOut))),
  );
}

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
