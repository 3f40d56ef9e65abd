import { Api } from "@/cloud/Api";
import { COMMAND_TIMEOUT } from "@/cloud/http";
import { parametersArrayToObject } from "@/records/parametersArrayToObject";
import { toRecordId } from "@/records/recordId";
import type { RecordId, ServerObject, StatusDictionary, StoredObject } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById, getObjectsByTypeName } from "@/store/selectors";
import { allTasks, getTaskDescription } from "../tasks/readTasks";

/** The cloud keeps a thermostat's heaters as a list, or as one text with commas. */
export const readHeaterIds = (stored: unknown): RecordId[] =>
  (String(stored ?? "").match(/\d+/g) ?? []).map(Number).filter((id) => id > 0);

/** A regulation, or a thermostat on the wall. */
type Thermostat = Pick<StoredObject, "parameters">;

/** The heaters of a thermostat, also while it is off. */
export function heatersAssignedTo({ parameters }: Thermostat): RecordId[] {
  const { heater_ids, heaters } = parametersArrayToObject(parameters);
  return readHeaterIds(heater_ids ?? heaters);
}

/** The thermometer of a thermostat. */
function probeOf({ parameters }: Thermostat): RecordId | undefined {
  const { probe_id, probe } = parametersArrayToObject(parameters);
  return toRecordId(probe_id ?? probe);
}

/** The heater, or the group, that a task of a weekly programme switches. */
export const heatersOfTask = (task: Pick<StoredObject, "description">): RecordId[] =>
  readHeaterIds(getTaskDescription(task)?.objectId);

/**
 * The heaters, and groups of them, that a record of the cloud drives: a thermostat, or a task of a weekly programme.
 * A record that is switched off drives none.
 */
export function heatersDrivenBy(
  driver: Pick<StoredObject, "flags" | "description" | "parameters" | "statusDictionary">,
): RecordId[] {
  const { status, mode } = driver.statusDictionary;
  if (driver.flags?.deactivated || status === "off" || mode === "off") return [];
  return [...heatersAssignedTo(driver), ...heatersOfTask(driver)];
}

/** Whether a record, as the cloud sends it, drives a heater, or a group of them. */
export const isDriving = ({ statuses, ...driver }: ServerObject, heater: RecordId) =>
  heatersDrivenBy({
    ...driver,
    statusDictionary: parametersArrayToObject(statuses) as StatusDictionary,
  }).includes(heater);

const thermostats = () =>
  getObjectsByTypeName(appState(), "application").flatMap((id) => getObjectById(appState(), id) ?? []);

/** The thermostats and tasks that drive a heater, or a group of them, as far as the app has heard. */
export const knownDriversOf = (id: RecordId): RecordId[] =>
  [...thermostats(), ...allTasks()]
    .filter((driver) => heatersDrivenBy(driver).includes(id))
    .map((driver) => driver.id);

/** The thermostats that are among these devices, or whose thermometer is among them. */
export const thermostatsWith = (devices: readonly RecordId[]): StoredObject[] =>
  thermostats().filter((thermostat) =>
    [thermostat.id, probeOf(thermostat)].some((part) => part !== undefined && devices.includes(part)),
  );

function isProbeKnown(thermostat: Thermostat): boolean {
  const probe = probeOf(thermostat);
  return probe === undefined || getObjectById(appState(), probe) !== undefined;
}

/** The names of the thermostats that heat with a heater just now, as far as the app has heard. */
export const activeThermostatNames = (heater: RecordId): string[] =>
  thermostats()
    .filter((thermostat) => heatersDrivenBy(thermostat).includes(heater) && isProbeKnown(thermostat))
    .map(({ name = "" }) => name);

/**
 * Whether a thermostat has lost its thermometer. If the app doesn't know the thermometer, it asks the cloud, which may
 * still have it.
 */
const isBlind = async (thermostat: Thermostat): Promise<boolean> =>
  !isProbeKnown(thermostat) && (await Api.unlessDeleted(probeOf(thermostat))) === undefined;

/**
 * Reads what uses a heater, or a group of them: `found` in the cloud, and `byNow`, the cloud's list with all later
 * changes. Resolves to `undefined` when the cloud doesn't say. The cloud may leave out thermostats, so those that the
 * app knows of are read one by one for `found`. Thermostats without their thermometer aren't in it, because they drive
 * nothing.
 */
export async function findDrivers(id: RecordId) {
  const users = await Api.findUsers(id);
  if (!users) return undefined;
  const found: ServerObject[] = [...users.found];
  for (const thermostat of thermostats()) {
    if (!heatersAssignedTo(thermostat).includes(id) || found.some((user) => user.id === thermostat.id))
      continue;
    const record = await Api.readRecord(thermostat.id, COMMAND_TIMEOUT);
    if (record) found.push(record);
    else if ((await Api.unlessDeleted(thermostat.id)) !== undefined) return undefined;
  }
  const areBlind = await Promise.all(found.map(isBlind));
  return { ...users, found: found.filter((_, at) => !areBlind[at]) };
}
