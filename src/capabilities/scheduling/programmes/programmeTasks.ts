import { findDrivers, isDriving, readHeaterIds } from "@/device/heat/drivers";
import { allTasks, getTaskDescription } from "@/device/tasks/readTasks";
import { parametersArrayToObject } from "@/records/parametersArrayToObject";
import type { SchedulerTaskDescription } from "@/records/taskDescription";
import type { AnyId, RecordId, ServerObject, StoredObject } from "@/records/types";
import { plainAction } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { newestProgramme, type ProgrammeTask } from "./heaterTasks";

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

/** Whose programmes count for a device: a group has none of its own, and passes on what is chosen there. */
export function heatersIn(id: RecordId): RecordId[] {
  const record = getObjectById(appState(), id);
  const heaters = record?.typeName === "composite" ? (record.components ?? []) : [id];
  return heaters.map(Number).filter((heater) => getObjectById(appState(), heater));
}

/** Older versions have stored programmes for groups of heaters themselves. */
export function groupsWithProgramme(heaters: readonly RecordId[]): RecordId[] {
  const planned = new Set(allTasks().map((task) => Number(getTaskDescription(task)?.objectId)));
  return [...planned].filter((id) => {
    const record = getObjectById(appState(), id);
    return record?.typeName === "composite" && heatersIn(id).some((heater) => heaters.includes(heater));
  });
}

/** What drives a heater: its own programme, and what is still stored for a group of it. */
export const plansOf = (heater: RecordId): HeatingTasks[] =>
  [heater, ...groupsWithProgramme([heater])].map((id) => getHeatingTasks(id));

function toProgrammeTask(record: ServerObject): ProgrammeTask {
  const { date = "", action } = getTaskDescription(record) ?? {};
  return { id: record.id, name: record.name, date, action, isActivated: !record.flags?.deactivated };
}

export interface Programme {
  tasks: readonly ProgrammeTask[];
  /** A regulation has the device among its heaters. */
  isRegulated?: boolean;
  /** It is on, too, and heats by its own week. */
  isOverruled?: boolean;
}

/**
 * What the server holds for a device, or nothing when it doesn't say. The store knows less: the tasks of a save
 * reach it one by one, and later.
 */
export async function findProgramme(objectId: AnyId): Promise<Programme | undefined> {
  const users = await findDrivers(Number(objectId));
  if (!users) return undefined;
  const isProgrammeTask = (record: ServerObject) => isHeatingTaskOf(objectId, getTaskDescription(record));
  const regulations = users.found.filter(({ parameters }) =>
    readHeaterIds(parametersArrayToObject(parameters).heater_ids).includes(Number(objectId)),
  );
  const shown = users.byNow.filter(isProgrammeTask);
  const newest = newestProgramme(shown.map(toProgrammeTask)).map(({ id }) => id);
  showProgramme(
    objectId,
    shown.filter(({ id }) => newest.includes(id)),
  );
  const tasks = users.found.filter(isProgrammeTask).map(toProgrammeTask);
  const isOverruled = regulations.some((regulation) => isDriving(regulation, Number(objectId)));
  return { tasks, isRegulated: regulations.length > 0, isOverruled };
}

/** Makes these the tasks that screens know of a device, in one change. */
function showProgramme(objectId: AnyId, records: readonly ServerObject[]) {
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
