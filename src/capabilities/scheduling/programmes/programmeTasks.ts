import { findDrivers, heatersAssignedTo } from "@/device/heat/drivers";
import { allTasks, getTaskDescription } from "@/device/tasks/readTasks";
import type { SchedulerTaskDescription } from "@/records/taskDescription";
import type { AnyId, RecordId, ServerObject } from "@/records/types";
import { plainAction } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { newestProgramme, type ProgrammeTask } from "./heaterTasks";

export interface HeatingTasks {
  ids: RecordId[];
  descriptions: SchedulerTaskDescription[];
}

/** Only programme tasks name their device in their description; other tasks name it in their scenario. */
const isHeatingTaskOf = (objectId: AnyId, description?: SchedulerTaskDescription) =>
  description?.objectId !== undefined && String(description.objectId) === String(objectId);

/** The programme tasks that the app knows, by their devices. */
function allProgrammes(): Map<RecordId, HeatingTasks> {
  const programmes = new Map<RecordId, HeatingTasks>();
  for (const task of allTasks()) {
    const description = getTaskDescription(task);
    if (description?.objectId === undefined) continue;
    const device = Number(description.objectId);
    const programme = programmes.get(device) ?? { ids: [], descriptions: [] };
    programmes.set(device, programme);
    programme.ids.push(task.id);
    programme.descriptions.push(description);
  }
  return programmes;
}

export const getHeatingTasks = (objectId: AnyId): HeatingTasks =>
  allProgrammes().get(Number(objectId)) ?? { ids: [], descriptions: [] };

/** Returns the heaters whose programmes count for a device: the members of a group, or else the device itself. */
export function heatersInGroup(id: RecordId): RecordId[] {
  const record = getObjectById(appState(), id);
  const heaters = record?.typeName === "composite" ? (record.components ?? []) : [id];
  return heaters.map(Number).filter((heater) => getObjectById(appState(), heater));
}

/** Returns the groups of these heaters that have a programme of their own, as older versions of the app stored it. */
export const groupsWithProgramme = (heaters: readonly RecordId[], programmes = allProgrammes()): RecordId[] =>
  [...programmes.keys()].filter((id) => {
    const isGroup = getObjectById(appState(), id)?.typeName === "composite";
    return isGroup && heatersInGroup(id).some((heater) => heaters.includes(heater));
  });

/** Returns a heater's own programme, and those that are still stored for its groups: all of them drive the heater. */
export function programmesOf(heater: RecordId): HeatingTasks[] {
  const programmes = allProgrammes();
  return [heater, ...groupsWithProgramme([heater], programmes)].flatMap((id) => programmes.get(id) ?? []);
}

function toProgrammeTask(record: ServerObject): ProgrammeTask {
  const { date = "", action } = getTaskDescription(record) ?? {};
  return { id: record.id, name: record.name, date, action, isActivated: !record.flags?.deactivated };
}

export interface Programme {
  tasks: readonly ProgrammeTask[];
  /** A regulation or a thermostat has the device among its heaters. */
  isRegulated?: boolean;
}

/**
 * Resolves to the programme that the cloud holds for a device, or to `undefined` if the cloud doesn't answer. The store
 * knows less: the tasks of a save reach it one by one, and later.
 */
export async function findProgramme(objectId: AnyId): Promise<Programme | undefined> {
  const drivers = await findDrivers(Number(objectId));
  if (!drivers) return undefined;
  const isProgrammeTask = (record: ServerObject) => isHeatingTaskOf(objectId, getTaskDescription(record));
  const shown = drivers.byNow.filter(isProgrammeTask);
  const newest = newestProgramme(shown.map(toProgrammeTask)).map(({ id }) => id);
  showProgramme(
    objectId,
    shown.filter(({ id }) => newest.includes(id)),
  );
  const tasks = drivers.found.filter(isProgrammeTask).map(toProgrammeTask);
  const isRegulated = drivers.found.some((driver) => heatersAssignedTo(driver).includes(Number(objectId)));
  return { tasks, isRegulated };
}

/** Replaces a device's programme tasks in the store, in one change. */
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
