import { getObject, updateParametersOnServer } from "@/cloud/builders";
import { COMMAND_TIMEOUT } from "@/cloud/http";
import { refreshObjectAfterExecute } from "@/cloud/loading/loadingQueue";
import { codeOf, succeeded } from "@/cloud/results";
import type { SaveOutcome } from "@/device/tasks/types";
import type { AnyId } from "@/records/types";
import { updateParameter } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { endLater, inTurn } from "../inTurn";
import type { HeatingWeek, ReadonlyHeatingWeek } from "./heatingWeek";
import { convertThermostatToSchedule, convertWeekToProgParameter, readProg } from "./progParameter";
import { deleteProgrammeTasks, findProgrammeTasks } from "./programmeTasks";
import { findProgramme } from "./readProgramme";
import { replaceProgramme } from "./replaceProgramme";

const outcomeOf = (isDone: boolean): SaveOutcome => ({ status: isDone ? "ok" : "error" });

/** A thermostat application's week as the cloud has it by now; nothing when the cloud doesn't say in time. */
async function findApplicationWeek(objectId: AnyId): Promise<HeatingWeek | undefined> {
  const result = await getObject(objectId, COMMAND_TIMEOUT);
  if (!succeeded(result)) return undefined;
  refreshObjectAfterExecute(objectId, result.res?.data?.resource, appStore());
  return convertThermostatToSchedule(objectId, readProg(getObjectById(appState(), objectId) ?? {}));
}

/** Whether two weeks have a device change to the same modes at the same times. */
function isSameWeek(one: ReadonlyHeatingWeek, other: ReadonlyHeatingWeek): boolean {
  const changesOf = (week: ReadonlyHeatingWeek) =>
    week.map((day) => day.map(({ start, mode }) => `${start} ${mode}`).join()).join(";");
  return changesOf(one) === changesOf(other);
}

/** Puts a week into a thermostat application's own record. */
async function storeInRecord(objectId: AnyId, week: ReadonlyHeatingWeek): Promise<boolean> {
  const prog = convertWeekToProgParameter(week, objectId, true);
  const answer = await updateParametersOnServer(objectId, { prog });
  if (succeeded(answer)) appStore().dispatch(updateParameter(objectId, "prog", prog));
  if (codeOf(answer) !== -1) return succeeded(answer);
  // It may have been done all the same, or be done yet.
  const isStored = async () => {
    const held = await findApplicationWeek(objectId);
    return held !== undefined && isSameWeek(held, convertThermostatToSchedule(objectId, prog));
  };
  if (await isStored()) return true;
  endLater(objectId, isStored);
  return false;
}

/** In a thermostat application's own record, or as a heating device's tasks. */
const store = (objectId: AnyId, type: string, week: ReadonlyHeatingWeek) =>
  type === "kavela_thermostat" ? storeInRecord(objectId, week) : replaceProgramme(objectId, week);

export const saveSchedulesOnServer = (objectId: AnyId, type: string, week: ReadonlyHeatingWeek) =>
  inTurn(objectId, async () => outcomeOf(await store(objectId, type, week)));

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
    const week = change(running?.length ? running : shownWeek());
    // The device may have been deleted elsewhere while its programme was open.
    const isKnown = running !== undefined && getObjectById(appState(), objectId) !== undefined;
    return { ...outcomeOf(isKnown && (await store(objectId, type, week))), week };
  });

/** For devices that something else switches from now on. */
export const deleteHeaterScheduleTasks = (objectId: AnyId) =>
  inTurn(objectId, async () => {
    const tasks = await findProgrammeTasks(objectId);
    return outcomeOf(tasks !== undefined && (await deleteProgrammeTasks(tasks)));
  });
