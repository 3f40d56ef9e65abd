import { restOfDelay } from "@/records/delay";
import { idOfUri } from "@/records/recordId";
import { readDescription, type SchedulerTaskDescription } from "@/records/taskDescription";
import type { AnyId, ObjectAction, Resource, ServerObject } from "@/records/types";
import { appState, appStore } from "@/store/appStore";
import { getObjectsByTypes } from "@/store/selectors";
import { cloudNow } from "../cloudClock";
import { addObjectAction } from "../loading/loadingQueue";
import { getByName } from "../loading/reading";
import { codeOf, type HttpAnswer, type RestResult, type ServiceResult, succeeded } from "../results";
import { deleteObject, sendActions, updateObjectFlags } from "./updating";

export interface SchedulerTaskRequest {
  objectId?: AnyId;
  taskName: string;
  scenarioName: string;
  /** Id of the scenario that the task runs. */
  scenario?: AnyId;
  /** The scheduler's date text; for a task that follows the sun, the days. */
  date: string;
  /** The weather record that runs a task that follows the sun. */
  weatherId?: AnyId;
  event?: string;
  offset?: AnyId;
}

const NO_SCHEDULER: RestResult<HttpAnswer> = { errCode: -1, errMsg: "no scheduler" };

function toArguments(values: Record<string, AnyId | undefined>) {
  return Object.entries(values).map(([name, value]) => ({ name, value: String(value ?? "") }));
}

/** The two forms write their arguments' names differently, and the server knows them only so. */
function buildAction(task: SchedulerTaskRequest): ObjectAction {
  const { taskName, scenarioName, scenario, date, weatherId, event, offset } = task;
  if (weatherId !== undefined) {
    return {
      name: "SCHEDULE",
      mArgs: toArguments({ event, offset, days: date, scenarioName }),
      oArgs: toArguments({ taskName }),
    };
  }
  return {
    name: "SCHEDULE",
    mArgs: toArguments({ date, scenarioname: scenarioName, scenario }),
    oArgs: toArguments({ taskname: taskName }),
  };
}

const schedulerId = () => getObjectsByTypes(appState()).Scheduler?.[0];

async function sendTask(task: SchedulerTaskRequest): Promise<ServiceResult> {
  const runner = task.weatherId ?? schedulerId();
  return runner === undefined ? NO_SCHEDULER : sendActions(runner, [buildAction(task)]);
}

/** The first record of this name, as the server has it. */
export async function findByName(name: string) {
  const result = await getByName(name);
  const found: Resource<ServerObject> | undefined = succeeded(result)
    ? result.res?.data?.resource?.objects?.[0]
    : undefined;
  return {
    errCode: codeOf(result),
    record: found?.resource,
    id: found && Number(idOfUri(found.uri)),
  };
}

function descriptionOf({ description, statuses }: ServerObject): SchedulerTaskDescription {
  return readDescription(description ?? statuses?.find(({ name }) => name === "__json_description")?.value);
}

type TaskNames = Pick<SchedulerTaskRequest, "taskName" | "scenarioName" | "scenario">;

/** When a task that was deleted shall run: a timer at the moment at which it would have. Nothing, if that has passed. */
function presentDate({ created }: ServerObject, date = ""): string | undefined {
  if (!date.startsWith("+")) return date;
  return created === undefined ? undefined : restOfDelay(date, created, cloudNow());
}

/** Creates a task that was deleted again; answers whether the server has it, or doesn't need it any more. */
async function putBack(old: ServerObject, { taskName, scenarioName, scenario }: TaskNames): Promise<boolean> {
  const { date, days, event, offset, scenarioId, schedulerId: runner } = descriptionOf(old);
  const followsSun = event !== undefined;
  const present = followsSun ? (days ?? "") : presentDate(old, date);
  if (present === undefined) return true;
  const creation = await sendTask({
    taskName,
    scenarioName,
    // Scenarios are replaced under their name before their task: the old one's id leads nowhere then.
    scenario: scenario ?? scenarioId,
    date: present,
    ...(followsSun && { weatherId: runner, event, offset }),
  });
  if (!succeeded(creation)) return false;
  const { id } = await findByName(taskName);
  if (id === undefined) return false;
  addObjectAction(id, appStore().dispatch);
  return !old.flags?.deactivated || succeeded(await updateObjectFlags(id, { deactivated: true }));
}

/** Whether a task runs one of these scenarios. */
export const runsAny = (task: ServerObject, scenarios: readonly AnyId[]) =>
  scenarios.some((id) => String(descriptionOf(task).scenarioId) === String(id));

/** An answer can be lost after the deed: then what the server holds decides. */
async function create(task: SchedulerTaskRequest): Promise<ServiceResult> {
  const creation = await sendTask(task);
  if (codeOf(creation) !== -1) return creation;
  const { record, id } = await findByName(task.taskName);
  const isDone = record && task.scenario !== undefined && runsAny(record, [task.scenario]);
  return isDone ? { errCode: 200, id } : creation;
}

/** Creates a task, or replaces the one of that name. After a replacement the result holds the new task's id. */
export async function createSchedulerTask(request: SchedulerTaskRequest): Promise<ServiceResult> {
  const old = await findByName(request.taskName);
  if (old.errCode !== 200) return { errCode: old.errCode };
  if (!old.record || old.id === undefined) return create(request);
  if (request.weatherId === undefined && schedulerId() === undefined) return NO_SCHEDULER;

  const deletion = await deleteObject(old.id);
  if (!succeeded(deletion)) return deletion;
  const creation = await create(request);
  if (!succeeded(creation)) {
    // A server that has fallen silent wouldn't answer that either.
    if (codeOf(creation) !== -1) await putBack(old.record, request);
    return creation;
  }
  const { id } = await findByName(request.taskName);
  if (id !== undefined) addObjectAction(id, appStore().dispatch);
  return { errCode: 200, id };
}

/** Leaves a task as it was, or none where none was, with the scenario that is given; answers whether it is so. */
export async function restoreSchedulerTask(
  old: ServerObject | undefined,
  names: TaskNames,
): Promise<boolean> {
  const present = await findByName(names.taskName);
  if (present.errCode !== 200) return false;
  if (present.id !== undefined && !succeeded(await deleteObject(present.id))) return false;
  return old ? putBack(old, names) : true;
}

export async function createMultipleScheduleTask(actions: ObjectAction[]): Promise<ServiceResult> {
  const scheduler = schedulerId();
  return scheduler === undefined ? NO_SCHEDULER : sendActions(scheduler, actions);
}
