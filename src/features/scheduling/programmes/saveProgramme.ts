import { createMultipleScheduleTask, deleteObjects, updateParametersOnServer } from "@/cloud/builders";
import { appStore } from "@/cloud/injectedStore";
import { getUses } from "@/cloud/lookups";
import { succeeded } from "@/cloud/results";
import { allTasks, getTaskDescription } from "@/device/tasks/readTasks";
import type { SaveOutcome, SchedulerTaskDescription } from "@/device/tasks/types";
import { idOfUri } from "@/records/recordId";
import type { AnyId, ObjectAction, RecordId, StoredObject } from "@/records/types";
import { objectDelete } from "@/store/actions";
import { convertWeekToSchedulerActions } from "./heaterTasks";
import type { ReadonlyHeatingWeek } from "./heatingWeek";
import { convertWeekToProgParameter } from "./progParameter";

export interface HeatingTasks {
  ids: RecordId[];
  descriptions: SchedulerTaskDescription[];
}

/** Only programme tasks name their device themselves; the others do it in their scenario. */
const isHeatingTaskOf = (objectId: AnyId, description?: SchedulerTaskDescription) =>
  description?.objectId !== undefined && String(description.objectId) === String(objectId);

/** A device's programme tasks. Screens that follow the store give the tasks that they hold. */
export function getHeatingTasks(objectId: AnyId, tasks: readonly StoredObject[] = allTasks()): HeatingTasks {
  const heating: HeatingTasks = { ids: [], descriptions: [] };
  for (const task of tasks) {
    const description = getTaskDescription(task);
    if (!description || !isHeatingTaskOf(objectId, description)) continue;
    heating.ids.push(task.id);
    heating.descriptions.push(description);
  }
  return heating;
}

/** The tasks of a save reach the store one by one: right after it only the server knows them all. */
async function findTaskIds(objectId: AnyId): Promise<RecordId[]> {
  const { ids } = getHeatingTasks(objectId);
  const users = (await getUses(objectId)) ?? [];
  const tasks = users.filter(({ resource }) => isHeatingTaskOf(objectId, getTaskDescription(resource)));
  return [...new Set([...ids, ...tasks.map(({ uri }) => Number(idOfUri(uri)))])];
}

async function deleteTasks(ids: RecordId[]): Promise<SaveOutcome> {
  if (ids.length === 0) return { status: "ok" };
  if (!succeeded(await deleteObjects(ids))) return { status: "error" };
  for (const id of ids) appStore().dispatch(objectDelete(id));
  return { status: "ok" };
}

/** The old programme goes only once the new one stands: a refused save leaves the device heated as before. */
async function replaceTasks(objectId: AnyId, actions: ObjectAction[]): Promise<SaveOutcome> {
  const old = await findTaskIds(objectId);
  const creation = await createMultipleScheduleTask(actions);
  return succeeded(creation) ? deleteTasks(old) : { status: "error" };
}

let lastChange: Promise<unknown> = Promise.resolve();

/** Two saves side by side would each miss the other's tasks, and both programmes would run. */
function inTurn<T>(change: () => Promise<T>): Promise<T> {
  const result = lastChange.then(change);
  lastChange = result.catch(() => undefined);
  return result;
}

export const deleteHeaterScheduleTasks = (objectId: AnyId) =>
  inTurn(async () => deleteTasks(await findTaskIds(objectId)));

/** Stores a week: in a thermostat application's own record, or as a heating device's tasks. */
export async function saveSchedulesOnServer(
  objectId: AnyId,
  type: string,
  week: ReadonlyHeatingWeek,
): Promise<SaveOutcome> {
  if (type === "kavela_thermostat") {
    const prog = convertWeekToProgParameter(week, objectId, true);
    return { status: succeeded(await updateParametersOnServer(objectId, { prog })) ? "ok" : "error" };
  }
  const actions = convertWeekToSchedulerActions(week, objectId);
  return inTurn(() => replaceTasks(objectId, actions));
}
