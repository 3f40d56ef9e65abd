import { updateParametersOnServer } from "@/cloud/builders";
import { readAgain } from "@/cloud/loading/loadingQueue";
import { succeeded } from "@/cloud/results";
import type { SaveOutcome } from "@/device/tasks/types";
import type { AnyId } from "@/records/types";
import { updateParameter } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { inTurn } from "../inTurn";
import type { HeatingWeek, ReadonlyHeatingWeek } from "./heatingWeek";
import { convertThermostatToSchedule, convertWeekToProgParameter, readProg } from "./progParameter";
import { deleteProgrammeTasks, findProgrammeTasks } from "./programmeTasks";
import { findProgramme } from "./readProgramme";
import { replaceProgramme } from "./replaceProgramme";

const outcomeOf = (isDone: boolean): SaveOutcome => ({ status: isDone ? "ok" : "error" });

/** In a thermostat application's own record, or as a heating device's tasks. */
async function store(objectId: AnyId, type: string, week: ReadonlyHeatingWeek): Promise<boolean> {
  if (type !== "kavela_thermostat") return replaceProgramme(objectId, week);
  const prog = convertWeekToProgParameter(week, objectId, true);
  const isTaken = succeeded(await updateParametersOnServer(objectId, { prog }));
  if (isTaken) appStore().dispatch(updateParameter(objectId, "prog", prog));
  return isTaken;
}

export const saveSchedulesOnServer = (objectId: AnyId, type: string, week: ReadonlyHeatingWeek) =>
  inTurn(objectId, async () => outcomeOf(await store(objectId, type, week)));

/** A thermostat application's week as the cloud has it by now. */
async function findApplicationWeek(objectId: AnyId): Promise<HeatingWeek> {
  await readAgain(Number(objectId));
  return convertThermostatToSchedule(objectId, readProg(getObjectById(appState(), objectId) ?? {}));
}

/**
 * Changes the week that a device has when its turn comes, so that two changes in quick succession, or on two phones,
 * both count. A device without a programme begins with the week that its screens show.
 */
export const changeProgramme = (
  objectId: AnyId,
  type: string,
  change: (week: HeatingWeek) => HeatingWeek,
  shownWeek: () => HeatingWeek,
): Promise<SaveOutcome & { week: HeatingWeek }> =>
  inTurn(objectId, async () => {
    const isApplication = type === "kavela_thermostat";
    const running = await (isApplication ? findApplicationWeek : findProgramme)(objectId);
    const week = change(running ?? shownWeek());
    // The device may have been deleted elsewhere while its programme was open.
    const isDone = getObjectById(appState(), objectId) !== undefined && (await store(objectId, type, week));
    return { ...outcomeOf(isDone), week };
  });

/** For devices that something else switches from now on. */
export const deleteHeaterScheduleTasks = (objectId: AnyId) =>
  inTurn(objectId, async () => {
    const tasks = await findProgrammeTasks(objectId);
    return outcomeOf(tasks !== undefined && (await deleteProgrammeTasks(tasks)));
  });
