import { lookAfter, pursueAim } from "@/cloud/aims/pursueAim";
import type { RecordId } from "@/records/types";
import { applicationWeek } from "./applicationWeek";
import { changeOwnProgrammes } from "./changeOwnProgrammes";
import { stopFollowing } from "./followProgramme";
import { endGroupProgrammes } from "./groupProgramme";
import { convertToSchedule, isOn, switched, tasksOfWeek } from "./heaterTasks";
import { copyWeek, type HeatingWeek, type ReadonlyHeatingWeek } from "./heatingWeek";
import { convertThermostatToSchedule, convertWeekToProgParameter } from "./progParameter";
import { programmeAim } from "./programmeAim";
import type { Programme } from "./programmeTasks";

/**
 * Changes the week that a device has when its turn comes, so that two changes in quick succession, or on two phones,
 * both count: a thermostat application's, a heater's, or that of each heater of a group. One that is off stays off.
 */
function changeWeek(
  objectId: RecordId,
  type: string,
  change: (running: ReadonlyHeatingWeek) => ReadonlyHeatingWeek,
): Promise<boolean> {
  if (type === "kavela_thermostat") {
    return pursueAim(applicationWeek, objectId, (prog) =>
      convertWeekToProgParameter(change(convertThermostatToSchedule(objectId, prog)), objectId),
    );
  }
  return changeOwnProgrammes(objectId, ({ tasks, isOverruled }) => {
    // It would rest at once.
    if (isOverruled) return undefined;
    const week = change(tasks.length ? convertToSchedule(objectId, tasks) : []);
    return switched(tasksOfWeek(week), tasks.length === 0 || isOn(tasks));
  });
}

export const saveSchedulesOnServer = (objectId: RecordId, type: string, week: ReadonlyHeatingWeek) =>
  changeWeek(objectId, type, () => week);

/** Changes a device's programme. One without any begins with the week that its screens show. */
export const changeProgramme = (
  objectId: RecordId,
  type: string,
  change: (week: HeatingWeek) => HeatingWeek,
  shownWeek: () => HeatingWeek,
): Promise<boolean> =>
  changeWeek(objectId, type, (running) => change(running.length ? copyWeek(running) : shownWeek()));

/** Hands devices over to a thermostat, by `change`. `left`: what becomes of a programme of their own. */
async function handOver<T>(
  devices: readonly RecordId[],
  change: () => Promise<T>,
  left: (own: Programme) => Programme | undefined,
): Promise<T> {
  await endGroupProgrammes(devices);
  // An answer may get lost, and the app be closed in between.
  for (const device of devices) lookAfter(programmeAim, device);
  for (const device of devices) stopFollowing(device);
  const result = await change();
  if (result) await Promise.all(devices.map((id) => pursueAim(programmeAim, id, left, { isQuiet: true })));
  return result;
}

/** Saves that a thermostat is made of devices. As soon as the cloud holds it, the programmes of their own are deleted. */
export const overrule = <T>(devices: readonly RecordId[], save: () => Promise<T>) =>
  handOver(devices, save, () => ({ tasks: [] }));

/** Has a thermostat heat with its devices again: as long as it does, the programmes of their own rest. */
export const takeBack = (devices: readonly RecordId[], switchOn: () => Promise<boolean>) =>
  handOver(devices, switchOn, (own) => (own.isOverruled && own.tasks.length > 0 ? own : undefined));
