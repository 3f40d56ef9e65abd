import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import { allTasks, getTaskDescription } from "@/device/tasks/readTasks";
import { idOfUri } from "@/records/recordId";
import type { SchedulerTaskDescription } from "@/records/taskDescription";
import type { AnyId, RecordId, ServerObject, StoredObject } from "@/records/types";
import { plainAction } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import type { ProgrammeTask } from "./heaterTasks";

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

/**
 * The records of the tasks that the server holds for a device, or nothing when it doesn't say. The store knows less: the
 * tasks of a save reach it one by one, and later.
 */
export async function findProgrammeRecords(objectId: AnyId): Promise<ServerObject[] | undefined> {
  const result = await Api.getUses(objectId);
  if (!succeeded(result)) return undefined;
  return (result.res?.data?.resource?.objects ?? [])
    .filter(({ resource }) => isHeatingTaskOf(objectId, getTaskDescription(resource)))
    .map(({ uri, resource }) => ({ ...resource, id: Number(idOfUri(uri)) }));
}

export function toProgrammeTask(record: ServerObject): ProgrammeTask {
  const { date = "", action } = getTaskDescription(record) ?? {};
  return { id: record.id, name: record.name, date, action, isActivated: !record.flags?.deactivated };
}

/** Makes these the tasks that screens know of a device, in one change. */
export function showProgramme(objectId: AnyId, records: readonly ServerObject[]) {
  const isShown = ({ id, flags }: ServerObject) => {
    const stored = getObjectById(appState(), id);
    return stored !== undefined && !stored.flags?.deactivated === !flags?.deactivated;
  };
  const datas = records.filter((record) => !isShown(record));
  const kept = records.filter(isShown).map(({ id }) => id);
  const removed = getHeatingTasks(objectId).ids.filter((id) => !kept.includes(id));
  if (removed.length || datas.length)
    appStore().dispatch(plainAction("OBJECTS::REPLACE", { removed, datas }));
}
