import { pursueAim } from "@/cloud/aims/pursueAim";
import { handOver } from "@/device/heat/handOver";
import type { RecordId } from "@/records/types";
import { applicationWeek } from "./applicationWeek";
import { changeOwnProgrammes } from "./changeOwnProgrammes";
import { endGroupProgrammes } from "./groupProgramme";
import { convertToSchedule, isOn, switched, tasksOfWeek } from "./heaterTasks";
import { copyWeek, type HeatingWeek, type ReadonlyHeatingWeek } from "./heatingWeek";
import { convertThermostatToSchedule, convertWeekToProgParameter } from "./progParameter";

/**
 * Changes the week of a thermostat application, of a heater, or of each heater of a group. `change` receives the week
 * that the device has when its turn comes, so that two changes in quick succession, or on two phones, both count. A
 * programme that is off stays off.
 */
function changeWeek(
  objectId: RecordId,
  type: string,
  change: (stored: ReadonlyHeatingWeek) => ReadonlyHeatingWeek,
): Promise<boolean> {
  if (type === "kavela_thermostat") {
    return pursueAim(applicationWeek, objectId, (prog) =>
      convertWeekToProgParameter(change(convertThermostatToSchedule(objectId, prog)), objectId),
    );
  }
  return changeOwnProgrammes(objectId, (tasks) => {
    const week = change(tasks.length ? convertToSchedule(objectId, tasks) : []);
    return switched(tasksOfWeek(week), tasks.length === 0 || isOn(tasks));
  });
}

export const saveSchedulesOnServer = (objectId: RecordId, type: string, week: ReadonlyHeatingWeek) =>
  changeWeek(objectId, type, () => week);

/** Changes a device's programme. A device without one starts from the week that its screens show. */
export const changeProgramme = (
  objectId: RecordId,
  type: string,
  change: (week: HeatingWeek) => HeatingWeek,
  shownWeek: () => HeatingWeek,
): Promise<boolean> =>
  changeWeek(objectId, type, (stored) => change(stored.length ? copyWeek(stored) : shownWeek()));

/**
 * Gives heaters to a regulation or a thermostat with `save`. Once the cloud has taken the change, the heaters' own
 * programmes are deleted.
 */
export async function takeOverHeaters<T>(devices: readonly RecordId[], save: () => Promise<T>): Promise<T> {
  await endGroupProgrammes(devices);
  return handOver(devices, save);
}
