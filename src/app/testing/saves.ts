/*
 * Describes saves as data, so that one test can run through many of them. An entry of `saves` or
 * `races` names the home it needs, may prepare it with `begin`, makes one of two saves and reads
 * the outcome with `describe`. Shared parts such as `schedule` or `wall` are spread into several
 * entries, which then override what differs. `describe` works on records of the cloud and of the
 * store, so what the phone shows can be compared with what was really saved.
 */
import { changeProgramme, saveSchedulesOnServer, switchProgramme } from "@/capabilities/scheduling";
import { chooseCity } from "@/capabilities/scheduling/city/homeCity";
import { saveOptions } from "@/capabilities/scheduling/tasks/saveTask";
import { setTaskActivated } from "@/capabilities/scheduling/tasks/setTaskActivated";
import { commandDevice } from "@/cloud/commands/commandDevice";
import { succeeded } from "@/cloud/results";
import { deleteDevice } from "@/device/commands/deleteDevice";
import { renameDevice } from "@/device/commands/renameDevice";
import { readHeaterIds } from "@/device/heat/drivers";
import type { ScriptAction } from "@/device/tasks/types";
import { saveSetpoint } from "@/features/regulation/regulationParameters";
import { updateRegulation } from "@/features/regulation/update/updateRegulation";
import { readModeSetpoints } from "@/features/thermostat/readThermostat";
import { saveDay, saveModeSetpoint } from "@/features/thermostat/saveThermostat";
import { gatewayCalendar } from "@/features/thermostat/week/gatewayCalendar";
import { parametersArrayToObject } from "@/records/parametersArrayToObject";
import { readDescription } from "@/records/taskDescription";
import type { Parameter, RecordId, StatusDictionary, StoredObject } from "@/records/types";
import { appState } from "@/store/appStore";
import { getCity, getObjectById } from "@/store/selectors";

export type HeldRecord = Pick<
  StoredObject,
  "id" | "name" | "typeName" | "description" | "flags" | "parameters"
> & {
  scriptActions?: unknown;
  /** Only in the cloud's records: the store's have `statusDictionary` instead. */
  statuses?: readonly (Parameter | string)[];
  statusDictionary?: StatusDictionary;
};

/** Something that the app saves, for tests in which requests fail or two phones save at once. */
export interface Save {
  /**
   * `components` holds the ids of a group's members, which the entry has to bring along in
   * `others`.
   */
  device: {
    typeName: string;
    appName?: string;
    parameters?: object;
    statuses?: object;
    components?: number[];
  };
  /** What else the home has. */
  others?: object[];
  /** Brings the device into the state that the save finds. */
  begin?: (id: RecordId) => Promise<unknown>;
  /**
   * If two phones make both saves at once, with and without `isOther`, one may be lost, although its user is told that
   * it is saved: both write the same data.
   */
  mayLoseOne?: boolean;
  /** Saves one thing, or with `isOther` another one. Resolves to whether the user is told that it is saved. */
  save: (id: RecordId, isOther?: boolean) => Promise<boolean>;
  /** Returns all that was saved, as the cloud's records or the store's have it. */
  describe: (records: HeldRecord[], id: RecordId) => unknown;
}

/**
 * Returns seven equal days without a gap: `mode` until noon, then "off" until 24:00.
 */
const heatingWeek = (mode: string) =>
  Array.from({ length: 7 }, () => [
    { start: "00:00", end: "12:00", mode },
    { start: "12:00", end: "24:00", mode: "off" },
  ]);

/**
 * Lists a device's plans as text, for example "0 0 6 ? * 2 ON on" for a task that is not
 * deactivated. Sorting makes the order of the records irrelevant.
 */
const plannedFor = (records: HeldRecord[], id: RecordId) =>
  records
    .flatMap(({ description, flags }) => {
      const { objectId, date, action } = readDescription(description);
      // All records pass through here, not only tasks. Without an `objectId`, `Number` gives NaN,
      // which equals no id.
      return Number(objectId) === id ? [`${date} ${action} ${flags?.deactivated ? "off" : "on"}`] : [];
    })
    .sort();

const programme: Pick<Save, "device" | "begin" | "describe" | "mayLoseOne"> = {
  mayLoseOne: true,
  device: { typeName: "KavelaWirePilot" },
  // Starts from a full week of "eco", so a save of one day has six others to preserve.
  begin: (id) => saveSchedulesOnServer(id, "KavelaWirePilot", heatingWeek("eco")),
  describe: plannedFor,
};

/** Changes Monday, or with `isOther` Sunday. */
const saveHeatingDay = (id: RecordId, type: string, isOther = false) => {
  const [day = []] = heatingWeek("comfort");
  // `with` returns a changed copy and leaves `days` as it was. It throws a RangeError if the index
  // is outside the array, so Sunday, index 6, needs a week of seven days.
  return changeProgramme(
    id,
    type,
    (days) => days.with(isOther ? 6 : 0, day),
    () => heatingWeek("off"),
  );
};

/**
 * Saves a plan with a single call to the device itself. The name depends on the id alone, so a
 * second save concerns the same task, and `schedule.describe` finds it by that name: change both
 * together.
 */
const saveSchedule = async (id: RecordId, time: string, days: number[], action: string) => {
  const script: ScriptAction[] = [{ type: "call", objectId: String(id), action, mArgs: [], oArgs: [] }];
  return (await saveOptions(id, `__Task-Schedule-Default-${id}`, { time }, days, script)).status === "ok";
};

const schedule: Pick<Save, "device" | "save" | "describe"> = {
  device: { typeName: "KavelaLight" },
  // The two saves differ in time and in action, so a mixture of both, such as 21:00 with "OFF",
  // can be told from either.
  save: (id, isOther) =>
    isOther ? saveSchedule(id, "21:00:00", [2, 3], "ON") : saveSchedule(id, "19:00:00", [2, 3], "OFF"),
  describe: (records, id) => {
    const scenarios = records.filter(({ name }) => name.startsWith(`tas/${id}/`));
    const tasks = records.filter(({ name }) => name === `__Task-Schedule-Default-${id}`);
    return tasks.map(({ description, flags }) => {
      const { date, scenarioId } = readDescription(description);
      // Gives whether the task points to the scenario instead of the id itself, so equal schedules
      // compare as equal under different ids. A scenario that the task doesn't point to shows up
      // as `false`.
      const scripts = scenarios.map((scenario) => [scenario.id === scenarioId, scenario.scriptActions]);
      // A task without flags counts as active, just like one whose flag is `false`.
      return [date, flags?.deactivated === true, scripts];
    });
  },
};

/** A lamp that follows the sun of the home's city. */
const city: Pick<Save, "device" | "others" | "begin" | "describe" | "mayLoseOne"> = {
  mayLoseOne: true,
  device: { typeName: "KavelaLight" },
  others: [{ typeName: "WeatherSupport", name: "Lyon", realName: "id-1" }],
  // Reads the city only when it runs, so the store must hold `others` by then; otherwise
  // `weatherId` is `undefined`.
  begin: (id) => {
    const sunset = { event: "sunset", offset: -15, weatherId: getCity(appState())?.id } as const;
    return saveOptions(id, `__Task-Schedule-Default-${id}`, sunset, [2], []);
  },
  describe: (records, id) => {
    // The reference may be text, hence `Number`. One that leads to no record gives `undefined`.
    const nameOf = (found: unknown) => records.find((record) => record.id === Number(found))?.name;
    const plans = records.filter(({ name }) => name === `__Task-Schedule-Default-${id}`);
    // Puts the names of the home's cities beside the city that each plan follows, so a plan left
    // pointing elsewhere is visible.
    return [
      records.flatMap(({ typeName, name }) => (typeName === "WeatherSupport" ? name : [])),
      plans.map(({ description }) => nameOf(readDescription(description).schedulerId)),
    ];
  },
};

/**
 * Fixed ids, so that parameters and tasks can refer to these devices before the home is set up.
 */
const [PROBE, HEATER, OTHER_HEATER] = [61, 62, 63];
const heaters = [HEATER, OTHER_HEATER].map((id) => ({ id, typeName: "KavelaHeater", name: `Heater ${id}` }));
const allDay = (mode: string) => [{ start: "00:00", end: "24:00", mode }];
const parametersOf = (records: HeldRecord[], id: RecordId) =>
  parametersArrayToObject(records.find((record) => record.id === id)?.parameters);

/**
 * Prefers the store's dictionary and otherwise builds one from the cloud's list, so callers
 * needn't know where the records come from.
 */
function statusesOf(records: HeldRecord[], id: RecordId): StatusDictionary {
  const record = records.find((found) => found.id === id);
  return (
    record?.statusDictionary ?? (parametersArrayToObject(record?.statuses as Parameter[]) as StatusDictionary)
  );
}

const regulation: Pick<Save, "device" | "others" | "describe"> = {
  device: {
    ...{ typeName: "application", appName: "Régulation_de_température" },
    parameters: { probe_id: String(PROBE), heater_ids: "", delay: "5" },
    statuses: { status: "off", __th_mode: "off" },
  },
  others: [
    { id: PROBE, typeName: "KavelaProbe", name: "Probe" },
    ...heaters,
    ...[HEATER, OTHER_HEATER].map((heater) => ({
      ...{ typeName: "SchedulerTask", name: `__Heat-Sched-${heater}-a1` },
      description: { date: "0 0 6 ? * 2", objectId: String(heater), action: "ON" },
    })),
  ],
  // Returns the regulation's heaters, its delay and the devices that still have a running plan. At
  // the start both heaters, 62 and 63, have one, so it shows whether a heater that the regulation
  // takes over keeps its own.
  describe(records, id) {
    const { heater_ids, delay } = parametersOf(records, id);
    const running = records.filter(({ flags }) => !flags?.deactivated);
    // `flatMap` drops the empty list, so records that plan nothing leave no gap.
    const planned = running.flatMap(({ description }) => readDescription(description).objectId ?? []);
    return [readHeaterIds(heater_ids).sort(), delay, [...new Set(planned)].sort()];
  },
};

const wall: Pick<Save, "device" | "begin" | "describe" | "mayLoseOne"> = {
  mayLoseOne: true,
  device: { typeName: "Thermostat_482342" },
  // Day 1 is neither of the days that the entry below saves, so losing it shows. It also gives
  // `describe` a week to parse, even if the save itself fails.
  begin: (id) => saveDay(id, 1, allDay("OFF")),
  describe(records, id) {
    const told = statusesOf(records, id);
    // JSON inside JSON: the status is a list whose first `value` is itself JSON text. That text is
    // returned as it is and parsed only for the calendar.
    const slots = JSON.parse(String(told.__user_schedules))[0].value;
    // Works out the calendar that these slots and setpoints lead to. The last value returned is
    // `false` if the record holds another one, that is, if the thermostat would heat by a
    // different week than the app shows.
    const calendar = gatewayCalendar(
      JSON.parse(slots),
      readModeSetpoints({ typeName: wall.device.typeName, statusDictionary: told }),
    );
    // Only the simulator's records hold the calendar that the thermostat heats by: an app can't read it back.
    return [slots, told.__user_modesetpoints || undefined, (told.calendar ?? calendar) === calendar];
  },
};

/**
 * Each entry spreads its shared part first, because later properties win. "a schedule" differs
 * from "a first schedule" only by its `begin`, which makes the save replace a plan instead of
 * creating one.
 */
export const saves: Record<string, Save> = {
  "a first schedule": schedule,
  "a schedule": { ...schedule, begin: (id) => saveSchedule(id, "07:30:00", [1], "ON") },
  "a schedule's switch": {
    ...schedule,
    mayLoseOne: true,
    begin: (id) => saveSchedule(id, "07:30:00", [1], "ON"),
    // One phone gives the plan a new time while the other turns it off.
    save: (id, isOther) =>
      isOther
        ? saveSchedule(id, "21:00:00", [2, 3], "ON")
        : setTaskActivated(id, `__Task-Schedule-Default-${id}`, false),
  },
  "the home's city": {
    ...city,
    // The id goes unused: the city belongs to the home, and the lamp only follows it.
    save: async (_, isOther) =>
      succeeded(await (isOther ? chooseCity("Berlin", 2) : chooseCity("Rennes", 3))),
  },
  "a device's name": {
    device: { typeName: "KavelaLight" },
    save: (id, isOther) => renameDevice(id, isOther ? "Lamp" : "Light"),
    describe: (records, id) => records.find((record) => record.id === id)?.name,
  },
  "a heating day": { ...programme, save: (id, isOther) => saveHeatingDay(id, "KavelaWirePilot", isOther) },
  "a programme's switch": {
    ...programme,
    // `saveHeatingDay` gets no `isOther` here, so it changes Monday while the other phone switches
    // the programme off.
    save: (id, isOther) => (isOther ? saveHeatingDay(id, "KavelaWirePilot") : switchProgramme(id, false)),
  },
  "a regulation's day": {
    mayLoseOne: true,
    device: { typeName: "application", appName: "Régulation_de_température" },
    // The programme is saved under "kavela_thermostat", although the record's own type is
    // "application".
    save: (id, isOther) => saveHeatingDay(id, "kavela_thermostat", isOther),
    describe(records, id) {
      const { prog } = parametersOf(records, id);
      // Leaves out entries without a `cron`. The result is `undefined` if the regulation has no
      // `prog` yet.
      return (prog as { cron: string | null }[] | undefined)?.filter(({ cron }) => cron);
    },
  },
  "a regulation's setpoint": {
    device: { typeName: "application", appName: "Régulation_de_température" },
    // Both write the same setpoint, so `describe` can show only one of them, 18 or 19.
    save: (id, isOther) => saveSetpoint(id, "eco", isOther ? 19 : 18),
    describe: (records, id) => parametersOf(records, id).setpoint_eco,
  },
  "a regulation's heaters": {
    ...regulation,
    // The other save gives heater 62 a programme of its own while the regulation takes that heater
    // over. `describe` shows both sides: the heater list and the running plans.
    save: (id, isOther) =>
      isOther
        ? saveHeatingDay(HEATER, "KavelaWirePilot")
        : updateRegulation(id, { heaters: [HEATER], delay: 20 }, []),
  },
  "one heater of a regulation": {
    ...regulation,
    // Both replace the list of heaters, but only one names a delay. Heater 62 with a delay of 20
    // is therefore a result that neither save asks for alone.
    save: (id, isOther) =>
      updateRegulation(id, isOther ? { heaters: [OTHER_HEATER], delay: 20 } : { heaters: [HEATER] }, []),
  },
  "a wall thermostat's day": { ...wall, save: (id, isOther) => saveDay(id, isOther ? 2 : 0, allDay("OFF")) },
  "a wall thermostat's setpoint": {
    ...wall,
    // The modes differ, but `describe` reads both setpoints from one status,
    // `__user_modesetpoints`.
    save: (id, isOther) =>
      isOther ? saveModeSetpoint(id, "COMFORT", "21") : saveModeSetpoint(id, "ECO", "18.5"),
  },
  "a thermostat application's day": {
    mayLoseOne: true,
    device: { typeName: "application", appName: "Thermostat" },
    begin: (id) => saveDay(id, 1, allDay("OFF")),
    // HOLIDAY has no setpoint yet, so another request saves one first.
    save: (id, isOther) => saveDay(id, isOther ? 2 : 0, allDay(isOther ? "OFF" : "HOLIDAY")),
    // The application keeps its week in a parameter, whereas the wall thermostat's is read from a
    // status.
    describe: (records, id) => parametersOf(records, id).timeSlots,
  },
};

/** The saves, and further pairs of actions that two phones may take at once. */
export const races: Record<string, Save> = {
  ...saves,
  "a regulation's mode, or its heater's programme": {
    ...regulation,
    device: {
      ...regulation.device,
      parameters: { heater_ids: String(HEATER) },
    },
    // Switches off the heater's programme, not the regulation's, so that switching it on below is
    // a real change.
    begin: () => switchProgramme(HEATER, false),
    save: (id, isOther) =>
      isOther ? switchProgramme(HEATER, true) : commandDevice({ id, action: "AUTO", about: "__th_mode" }),
    // Puts the regulation's status beside the plans of its heater, since the two saves touch
    // different records.
    describe: (records, id) => [statusesOf(records, id).status, plannedFor(records, HEATER)],
  },
  "a group's programme, or one of its heaters'": {
    device: { typeName: "composite", components: [HEATER, OTHER_HEATER] },
    others: heaters,
    mayLoseOne: true,
    begin: (id) => saveSchedulesOnServer(id, "KavelaHeater", heatingWeek("on")),
    save: (id, isOther) => (isOther ? switchProgramme(HEATER, false) : saveHeatingDay(id, "KavelaHeater")),
    // Reads each heater separately, so that a change to heater 62 can be told from what the
    // group's save did to 63.
    describe: (records) => [HEATER, OTHER_HEATER].map((heater) => plannedFor(records, heater)),
  },
  "a schedule, or the deletion of its lamp": {
    ...schedule,
    mayLoseOne: true,
    begin: (id) => saveSchedule(id, "07:30:00", [1], "ON"),
    save: (id, isOther) => (isOther ? deleteDevice(id) : schedule.save(id)),
    // `schedule.describe` goes through tasks, so it returns an empty list once the task is gone,
    // even if scenarios remain. The count reveals those leftovers.
    describe: (records, id) => [
      schedule.describe(records, id),
      records.filter(({ name }) => name.startsWith(`tas/${id}/`)).length,
    ],
  },
};

/** Returns what `describe` finds in this phone's store, from which its screens draw. */
export function shown({ describe }: Save, id: RecordId) {
  // Skips loaded ids for which the store finds no record, so `describe` gets whole records only.
  const records = appState().objects.loaded.flatMap((record) => getObjectById(appState(), record) ?? []);
  return describe(records, id);
}
