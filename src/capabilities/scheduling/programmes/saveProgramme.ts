import { pursueAim } from "@/cloud/aims/pursueAim";
import { changeRecord } from "@/cloud/aims/recordAims";
import type { SaveOutcome } from "@/device/tasks/types";
import type { AnyId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { applicationWeek } from "./applicationWeek";
import { convertToSchedule, tasksOfWeek } from "./heaterTasks";
import { copyWeek, type HeatingWeek, type ReadonlyHeatingWeek } from "./heatingWeek";
import { convertThermostatToSchedule, convertWeekToProgParameter } from "./progParameter";
import { programmeAim, programmeOf } from "./programmeAim";

const outcomeOf = (isDone: boolean): SaveOutcome => ({ status: isDone ? "ok" : "error" });

/** Saves what a device's week becomes: in a thermostat application's own record, or as a heating device's tasks. */
function saveWeek(
  objectId: AnyId,
  type: string,
  change: (running: ReadonlyHeatingWeek) => ReadonlyHeatingWeek | undefined,
): Promise<boolean> {
  if (type === "kavela_thermostat") {
    return changeRecord(applicationWeek, Number(objectId), (prog) => {
      const week = change(convertThermostatToSchedule(objectId, prog));
      return week && convertWeekToProgParameter(week, objectId);
    });
  }
  return pursueAim(programmeAim, {
    ...programmeOf(objectId),
    want(tasks) {
      const week = change(tasks.length ? convertToSchedule(objectId, tasks) : []);
      return week && tasksOfWeek(week, objectId);
    },
  });
}

export const saveSchedulesOnServer = async (objectId: AnyId, type: string, week: ReadonlyHeatingWeek) =>
  outcomeOf(await saveWeek(objectId, type, () => week));

/**
 * Changes the week that a device has when its turn comes, so that two changes in quick succession, or on two phones,
 * both count. A device without a programme begins with the week that its screens show.
 */
export async function changeProgramme(
  objectId: AnyId,
  type: string,
  change: (week: HeatingWeek) => HeatingWeek,
  shownWeek: () => HeatingWeek,
): Promise<SaveOutcome & { week: HeatingWeek }> {
  let week: HeatingWeek = [];
  const isSaved = await saveWeek(objectId, type, (running) => {
    week = change(running.length ? copyWeek(running) : shownWeek());
    // The device may have been deleted elsewhere while its programme was open.
    return getObjectById(appState(), objectId) && week;
  });
  return { ...outcomeOf(isSaved), week };
}

/** For devices that something else switches from now on. */
export const deleteHeaterScheduleTasks = async (objectId: AnyId) =>
  outcomeOf(await pursueAim(programmeAim, { ...programmeOf(objectId), want: () => [] }));
