import { parametersArrayToObject } from "@/records/parametersArrayToObject";
import type { RecordId, StoredObject } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById, getObjectsByTypeName } from "@/store/selectors";
import { allTasks, getTaskDescription } from "../tasks/readTasks";

/** Thermostats of the cloud have their heaters as a list, or as one text with commas between. */
export const readHeaterIds = (stored: unknown): RecordId[] =>
  (String(stored ?? "").match(/\d+/g) ?? []).map(Number).filter((id) => id > 0);

/**
 * The heaters, and groups of them, that a record of the cloud drives: a thermostat, or a task of a weekly programme.
 * Whatever is switched off drives none.
 */
export function heatersOf(
  driver: Pick<StoredObject, "flags" | "description" | "parameters" | "statusDictionary">,
): RecordId[] {
  const { status, mode } = driver.statusDictionary;
  if (driver.flags?.deactivated || status === "off" || mode === "off") return [];
  const { heater_ids, heaters } = parametersArrayToObject(driver.parameters);
  return readHeaterIds(heater_ids ?? heaters ?? getTaskDescription(driver)?.objectId);
}

/** Whether anything drives a heater, or a group of them, as far as the app has heard. */
export function isDrivenHere(id: RecordId): boolean {
  const thermostats = getObjectsByTypeName(appState(), "application").flatMap(
    (thermostat) => getObjectById(appState(), thermostat) ?? [],
  );
  return [...thermostats, ...allTasks()].some((driver) => heatersOf(driver).includes(id));
}
