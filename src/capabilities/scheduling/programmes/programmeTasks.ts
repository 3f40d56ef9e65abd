import { deleteObjects, getUses } from "@/cloud/builders";
import { succeeded } from "@/cloud/results";
import { allTasks, getTaskDescription } from "@/device/tasks/readTasks";
import { idOfUri } from "@/records/recordId";
import type { SchedulerTaskDescription } from "@/records/taskDescription";
import type { AnyId, RecordId, ServerObject, StoredObject } from "@/records/types";
import { plainAction } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";

export interface HeatingTasks {
  ids: RecordId[];
  descriptions: SchedulerTaskDescription[];
}

/** A programme task as the server holds it. */
export interface ProgrammeTask {
  id: RecordId;
  name: string;
  description: SchedulerTaskDescription;
  isActivated: boolean;
  isWithdrawn: boolean;
  record: ServerObject;
}

/** Marks tasks of a save that failed and that the server didn't let go either: the device has no use for them. */
export const WITHDRAWN = { deactivated: true, cancelled: true };
const isWithdrawn = ({ flags }: Pick<ServerObject, "flags">) => flags?.cancelled === true;

/** Only programme tasks name their device themselves; the others do it in their scenario. */
const isHeatingTaskOf = (objectId: AnyId, description?: SchedulerTaskDescription) =>
  description?.objectId !== undefined && String(description.objectId) === String(objectId);

/** A device's programme tasks. Screens that follow the store give the tasks that they hold. */
export function getHeatingTasks(objectId: AnyId, tasks: readonly StoredObject[] = allTasks()): HeatingTasks {
  const heating: HeatingTasks = { ids: [], descriptions: [] };
  for (const task of tasks) {
    const description = getTaskDescription(task);
    if (!description || !isHeatingTaskOf(objectId, description) || isWithdrawn(task)) continue;
    heating.ids.push(task.id);
    heating.descriptions.push(description);
  }
  return heating;
}

/**
 * The tasks that the server holds for a device, or nothing when it doesn't say. The store knows less: the tasks of a
 * save reach it one by one, and later.
 */
export async function findProgrammeTasks(objectId: AnyId): Promise<ProgrammeTask[] | undefined> {
  const result = await getUses(objectId);
  if (!succeeded(result)) return undefined;
  return (result.res?.data?.resource?.objects ?? []).flatMap(({ uri, resource }) => {
    const description = getTaskDescription(resource);
    if (!description || !isHeatingTaskOf(objectId, description)) return [];
    const isActivated = !resource.flags?.deactivated;
    const id = Number(idOfUri(uri));
    return [
      {
        id,
        name: resource.name,
        description,
        isActivated,
        isWithdrawn: isWithdrawn(resource),
        record: { ...resource, id },
      },
    ];
  });
}

/** Answers whether the server let them all go. */
export async function deleteProgrammeTasks(tasks: readonly Pick<ProgrammeTask, "id">[]): Promise<boolean> {
  if (tasks.length === 0) return true;
  const ids = tasks.map(({ id }) => id);
  if (!succeeded(await deleteObjects(ids))) return false;
  appStore().dispatch(plainAction("OBJECTS::REPLACE", { removed: ids, datas: [] }));
  return true;
}

/** Makes these the tasks that screens know of a device, in one change. */
export function showProgrammeTasks(objectId: AnyId, tasks: readonly ProgrammeTask[]) {
  const removed = getHeatingTasks(objectId).ids.filter((id) => !tasks.some((task) => task.id === id));
  const datas = tasks
    .filter((task) => !task.isWithdrawn && !getObjectById(appState(), task.id))
    .map(({ record }) => record);
  if (removed.length || datas.length)
    appStore().dispatch(plainAction("OBJECTS::REPLACE", { removed, datas }));
}
