import { findDrivers, heatersOfTask } from "@/device/heat/drivers";
import { allTasks, getTaskDescription, type TaskRecord } from "@/device/tasks/readTasks";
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

function toProgrammeTask(record: Pick<ServerObject, "id" | "name" | "flags"> & TaskRecord): ProgrammeTask {
  const { date = "", action } = getTaskDescription(record) ?? {};
  return { id: record.id, name: record.name, date, action, isActivated: !record.flags?.deactivated };
}

/** The programme tasks that the app knows, by their devices. */
function allProgrammes(): Map<RecordId, StoredObject[]> {
  const programmes = new Map<RecordId, StoredObject[]>();
  for (const task of allTasks()) {
    for (const device of heatersOfTask(task))
      programmes.set(device, [...(programmes.get(device) ?? []), task]);
  }
  return programmes;
}

/** Until a device's old programme is deleted, the app knows two: the newest counts. */
function toHeatingTasks(tasks: readonly StoredObject[] = []): HeatingTasks {
  const descriptions = newestProgramme(tasks.map(toProgrammeTask));
  return { ids: descriptions.flatMap(({ id }) => id ?? []), descriptions };
}

export const getHeatingTasks = (objectId: AnyId): HeatingTasks =>
  toHeatingTasks(allProgrammes().get(Number(objectId)));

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
  const devices = [heater, ...groupsWithProgramme([heater], programmes)];
  return devices.filter((id) => programmes.has(id)).map((id) => toHeatingTasks(programmes.get(id)));
}

export interface Programme {
  tasks: readonly ProgrammeTask[];
}

/**
 * Resolves to the programme tasks that the cloud holds for a device, or to `undefined` if the cloud doesn't answer. Brings
 * them into the store in one change: it would otherwise hear of them one by one, and later.
 */
export async function findProgramme(device: RecordId): Promise<Programme | undefined> {
  const drivers = await findDrivers(device);
  if (!drivers) return undefined;
  const tasks = drivers.found.filter((driver) => heatersOfTask(driver).includes(device));
  const isStored = ({ id, flags }: ServerObject) => {
    const stored = getObjectById(appState(), id);
    return stored !== undefined && !stored.flags?.deactivated === !flags?.deactivated;
  };
  const datas = tasks.filter((task) => !isStored(task));
  const removed = [...drivers.gone, ...datas.map(({ id }) => id)];
  if (removed.length) appStore().dispatch(plainAction("OBJECTS::REPLACE", { removed, datas }));
  return { tasks: tasks.map(toProgrammeTask) };
}
