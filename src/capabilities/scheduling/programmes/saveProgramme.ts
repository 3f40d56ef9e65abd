import { lookAfter, pursueAim } from "@/cloud/aims/pursueAim";
import type { RecordId } from "@/records/types";
import { applicationWeek } from "./applicationWeek";
import { convertToSchedule, tasksOfWeek } from "./heaterTasks";
import { copyWeek, type HeatingWeek, type ReadonlyHeatingWeek } from "./heatingWeek";
import { convertThermostatToSchedule, convertWeekToProgParameter } from "./progParameter";
import { programmeAim } from "./programmeAim";
import type { Programme } from "./programmeTasks";

/** Saves what a device's week becomes: in a thermostat application's own record, or as a heating device's tasks. */
function saveWeek(
  objectId: RecordId,
  type: string,
  change: (running: ReadonlyHeatingWeek) => ReadonlyHeatingWeek | undefined,
): Promise<boolean> {
  if (type === "kavela_thermostat") {
    return pursueAim(applicationWeek, objectId, (prog) => {
      const week = change(convertThermostatToSchedule(objectId, prog));
      return week && convertWeekToProgParameter(week, objectId);
    });
  }
  return pursueAim(programmeAim, objectId, ({ tasks, isOverruled }) => {
    // It would go again at once.
    if (isOverruled) return undefined;
    const week = change(tasks.length ? convertToSchedule(objectId, tasks) : []);
    return week && { tasks: tasksOfWeek(week) };
  });
}

export const saveSchedulesOnServer = (objectId: RecordId, type: string, week: ReadonlyHeatingWeek) =>
  saveWeek(objectId, type, () => week);

/**
 * Changes the week that a device has when its turn comes, so that two changes in quick succession, or on two phones,
 * both count. A device without a programme begins with the week that its screens show. Answers the week that is saved.
 */
export async function changeProgramme(
  objectId: RecordId,
  type: string,
  change: (week: HeatingWeek) => HeatingWeek,
  shownWeek: () => HeatingWeek,
): Promise<HeatingWeek | undefined> {
  let week: HeatingWeek | undefined;
  const isSaved = await saveWeek(objectId, type, (running) => {
    week = change(running.length ? copyWeek(running) : shownWeek());
    return week;
  });
  return isSaved ? week : undefined;
}

/** Hands devices over to a regulation, by `change`. `left`: what becomes of a programme of their own. */
async function handOver<T>(
  devices: readonly RecordId[],
  change: () => Promise<T>,
  left: (own: Programme) => Programme | undefined,
): Promise<T> {
  // An answer may get lost, and the app be closed in between.
  for (const device of devices) lookAfter(programmeAim, device);
  const result = await change();
  if (result) await Promise.all(devices.map((id) => pursueAim(programmeAim, id, left, { isQuiet: true })));
  return result;
}

/** Saves that a regulation is made of devices. As soon as the cloud holds it, the programmes of their own are deleted. */
export const overrule = <T>(devices: readonly RecordId[], save: () => Promise<T>) =>
  handOver(devices, save, () => ({ tasks: [] }));

/** Has a regulation heat with its devices again: as long as it does, the programmes of their own rest. */
export const takeBack = (devices: readonly RecordId[], switchOn: () => Promise<boolean>) =>
  handOver(devices, switchOn, (own) => (own.isOverruled && own.tasks.length > 0 ? own : undefined));
