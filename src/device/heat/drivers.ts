import { Api } from "@/cloud/Api";
import { COMMAND_TIMEOUT } from "@/cloud/http";
import { parametersArrayToObject } from "@/records/parametersArrayToObject";
import type { RecordId, ServerObject, StoredObject } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById, getObjectsByTypeName } from "@/store/selectors";
import { allTasks, getTaskDescription } from "../tasks/readTasks";

/** Thermostats of the cloud have their heaters as a list, or as one text with commas between. */
export const readHeaterIds = (stored: unknown): RecordId[] =>
  (String(stored ?? "").match(/\d+/g) ?? []).map(Number).filter((id) => id > 0);

/** The heaters of a thermostat, also while it is off. */
function heatersIn({ parameters }: Pick<StoredObject, "parameters">): RecordId[] {
  const { heater_ids, heaters } = parametersArrayToObject(parameters);
  return readHeaterIds(heater_ids ?? heaters);
}

/**
 * The heaters, and groups of them, that a record of the cloud drives: a thermostat, or a task of a weekly programme.
 * Whatever is switched off drives none.
 */
export function heatersOf(
  driver: Pick<StoredObject, "flags" | "description" | "parameters" | "statusDictionary">,
): RecordId[] {
  const { status, mode } = driver.statusDictionary;
  if (driver.flags?.deactivated || status === "off" || mode === "off") return [];
  return [...heatersIn(driver), ...readHeaterIds(getTaskDescription(driver)?.objectId)];
}

const thermostats = () =>
  getObjectsByTypeName(appState(), "application").flatMap((id) => getObjectById(appState(), id) ?? []);

/** Whether anything drives a heater, or a group of them, as far as the app has heard. */
export const isDrivenHere = (id: RecordId) =>
  [...thermostats(), ...allTasks()].some((driver) => heatersOf(driver).includes(id));

/**
 * What uses a heater, or a group of them; nothing when the cloud doesn't say. As it may name no thermostats among a
 * device's users, those that the app knows of are read themselves.
 */
export async function findDrivers(id: RecordId) {
  const users = await Api.findUsers(id);
  if (!users) return undefined;
  const found: ServerObject[] = [...users.found];
  for (const thermostat of thermostats()) {
    if (!heatersIn(thermostat).includes(id) || found.some((user) => user.id === thermostat.id)) continue;
    const record = await Api.readRecord(thermostat.id, COMMAND_TIMEOUT);
    if (record) found.push(record);
    else if ((await Api.unlessDeleted(thermostat.id)) !== undefined) return undefined;
  }
  return { ...users, found };
}
