import { changeProgramme, saveSchedulesOnServer, switchProgramme } from "@/capabilities/scheduling";
import { saveOptions } from "@/capabilities/scheduling/tasks/saveTask";
import { Api } from "@/cloud/Api";
import { getAims } from "@/cloud/aims/keptAims";
import { resumeAims } from "@/cloud/aims/pursueAim";
import { type Fault, faults, finish, holdTime, pass, releaseTime, spoil } from "@/cloud/testing/faults";
import { connectToCloud, DEMO } from "@/cloud/testing/simulatedCloud";
import type { ScriptAction } from "@/device/tasks/types";
import { saveSetpoint } from "@/features/regulation/regulationParameters";
import { updateRegulation } from "@/features/regulation/update/updateRegulation";
import { saveDay, saveModeSetpoint } from "@/features/thermostat/saveThermostat";
import { gatewayCalendar } from "@/features/thermostat/week/gatewayCalendar";
import { readModeSetpoints } from "@/features/thermostat/week/modeSetpoints";
import { parametersArrayToObject } from "@/records/parametersArrayToObject";
import { readDescription } from "@/records/taskDescription";
import type { Parameter, RecordId, StatusDictionary, StoredObject } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { aimKinds } from "./tables/rare";

type HeldRecord = Pick<StoredObject, "id" | "name" | "typeName" | "description" | "flags" | "parameters"> & {
  scriptActions?: unknown;
  /** The store's have them as a dictionary. */
  statuses?: readonly (Parameter | string)[];
  statusDictionary?: StatusDictionary;
};

/** One way to save something. */
interface Save {
  device: { typeName: string; appName?: string; parameters?: object };
  /** What else the home has. */
  others?: object[];
  /** What makes the device as it is before. */
  begin?: (id: RecordId) => Promise<unknown>;
  /** Answers what the user is told. */
  save: (id: RecordId) => Promise<boolean>;
  /** All of what it saves, as the cloud's records, or the store's, have it. */
  describe: (records: HeldRecord[], id: RecordId) => unknown;
}

const heatingWeek = (mode: string) =>
  Array.from({ length: 7 }, () => [
    { start: "00:00", end: "12:00", mode },
    { start: "12:00", end: "24:00", mode: "off" },
  ]);

const programme: Pick<Save, "device" | "begin" | "describe"> = {
  device: { typeName: "KavelaWirePilot" },
  begin: (id) => saveSchedulesOnServer(id, "KavelaWirePilot", heatingWeek("eco")),
  describe: (records, id) =>
    records
      .flatMap(({ description, flags }) => {
        const { objectId, date, action } = readDescription(description);
        return Number(objectId) === id ? [`${date} ${action} ${flags?.deactivated ? "off" : "on"}`] : [];
      })
      .sort(),
};

const saveMonday = async (id: RecordId, type: string) => {
  const day = heatingWeek("comfort")[0] ?? [];
  const week = await changeProgramme(
    id,
    type,
    ([, ...others]) => [day, ...others],
    () => heatingWeek("off"),
  );
  return week !== undefined;
};

const saveSchedule = async (id: RecordId, time: string, days: number[], action: string) => {
  const script: ScriptAction[] = [{ type: "call", objectId: String(id), action, mArgs: [], oArgs: [] }];
  return (await saveOptions(id, `__Task-Schedule-Default-${id}`, { time }, days, script)).status === "ok";
};

const schedule: Pick<Save, "device" | "save" | "describe"> = {
  device: { typeName: "KavelaLight" },
  save: (id) => saveSchedule(id, "19:00:00", [2, 3], "OFF"),
  describe: (records, id) => {
    const scenarios = records.filter(({ name }) => name.startsWith(`tas/${id}/`));
    const tasks = records.filter(({ name }) => name === `__Task-Schedule-Default-${id}`);
    return tasks.map(({ description, flags }) => {
      const { date, scenarioId } = readDescription(description);
      const scripts = scenarios.map((scenario) => [scenario.id === scenarioId, scenario.scriptActions]);
      return [date, flags?.deactivated === true, scripts];
    });
  },
};

const [PROBE, HEATER] = [61, 62];
const allDay = (mode: string) => [{ start: "00:00", end: "24:00", mode }];
const parametersOf = (records: HeldRecord[], id: RecordId) =>
  parametersArrayToObject(records.find((record) => record.id === id)?.parameters);

const wall: Pick<Save, "device" | "begin" | "describe"> = {
  device: { typeName: "Thermostat_482342" },
  begin: (id) => saveDay(id, 1, allDay("OFF")),
  describe(records, id) {
    const record = records.find((found) => found.id === id);
    const told = record?.statusDictionary ?? parametersArrayToObject(record?.statuses as Parameter[]);
    const slots = JSON.parse(String(told.__user_schedules))[0].value;
    const calendar = gatewayCalendar(JSON.parse(slots), readModeSetpoints(told as StatusDictionary));
    // Only the thermostat itself knows by what it heats.
    return [slots, told.__user_modesetpoints || undefined, (told.calendar ?? calendar) === calendar];
  },
};

const saves: Record<string, Save> = {
  "a first schedule": schedule,
  "a schedule": { ...schedule, begin: (id) => saveSchedule(id, "07:30:00", [1], "ON") },
  "a heating day": { ...programme, save: (id) => saveMonday(id, "KavelaWirePilot") },
  "a programme's switch": { ...programme, save: (id) => switchProgramme(id, false) },
  "a regulation's day": {
    device: { typeName: "application", appName: "Régulation_de_température" },
    save: (id) => saveMonday(id, "kavela_thermostat"),
    describe(records, id) {
      const { prog } = parametersOf(records, id);
      return (prog as { cron: string | null }[] | undefined)?.filter(({ cron }) => cron);
    },
  },
  "a regulation's setpoint": {
    device: { typeName: "application", appName: "Régulation_de_température" },
    save: (id) => saveSetpoint(id, "eco", 18),
    describe: (records, id) => parametersOf(records, id).setpoint_eco,
  },
  "a regulation's heaters": {
    device: {
      ...{ typeName: "application", appName: "Régulation_de_température" },
      parameters: { probe_id: String(PROBE), heater_ids: "", delay: "5" },
    },
    others: [
      { id: PROBE, typeName: "KavelaProbe", name: "Probe" },
      { id: HEATER, typeName: "KavelaHeater", name: "Heater" },
      {
        ...{ typeName: "SchedulerTask", name: `__Heat-Sched-${HEATER}-a1` },
        description: { date: "0 0 6 ? * 2", objectId: String(HEATER), action: "ON" },
      },
    ],
    save: (id) => updateRegulation(id, { heaters: [HEATER], delay: 20 }, []),
    describe(records, id) {
      const { heater_ids, delay } = parametersOf(records, id);
      return [heater_ids, delay, records.some(({ typeName }) => typeName === "SchedulerTask")];
    },
  },
  "a wall thermostat's day": { ...wall, save: (id) => saveDay(id, 0, allDay("OFF")) },
  "a wall thermostat's setpoint": { ...wall, save: (id) => saveModeSetpoint(id, "ECO", "16.5") },
  "a thermostat application's day": {
    device: { typeName: "application", appName: "Thermostat" },
    begin: (id) => saveDay(id, 1, allDay("OFF")),
    save: (id) => saveDay(id, 0, allDay("OFF")),
    describe: (records, id) => parametersOf(records, id).timeSlots,
  },
};

let cloud: Awaited<ReturnType<typeof connectToCloud>>;

beforeEach(async () => {
  cloud = await connectToCloud();
  await Api.login(DEMO.login, DEMO.password);
  holdTime();
});
afterEach(() => {
  releaseTime();
  return cloud.close();
});

describe.each(Object.entries(saves))("%s", (_, { device, others = [], begin, save, describe: read }) => {
  const held = async (id: RecordId) => read((await finish(cloud.records())) as unknown as HeldRecord[], id);
  const shown = (id: RecordId) => {
    const { loaded } = appState().objects;
    return read(
      loaded.flatMap((record) => getObjectById(appState(), record) ?? []),
      id,
    );
  };

  async function prepare(): Promise<RecordId> {
    spoil();
    await finish(cloud.reset([{ name: "Device", ...device }, ...others]));
    await finish(Api.getObjects());
    const { id } = await finish(cloud.record("Device"));
    if (begin) await finish(begin(id));
    await pass(5000);
    return id;
  }

  test.each(Object.keys(faults) as Fault[])(
    "is whole, and as the user was told, whichever request is %s",
    async (fault) => {
      const isClosed = fault === "the last before the app is closed";
      const first = await prepare();
      const old = await held(first);
      expect(await finish(save(first))).toBe(true);
      // Devices take their time.
      await pass(1000);
      const wanted = await held(first);

      for (let at = 1; ; at += 1) {
        const id = await prepare();
        const wasMade = spoil(fault, at);
        const isSaved = await finish(save(id));
        spoil();
        if (!wasMade()) break;
        const account = appState().user.id ?? -1;
        if (isClosed) await finish(resumeAims(account, aimKinds));
        for (let minutes = 0; minutes < 30; minutes += 1) await pass(60_000);

        const left = await held(id);
        // Whoever has closed the app was told nothing.
        if (isClosed) expect([old, wanted]).toContainEqual(left);
        else expect([at, left]).toEqual([at, isSaved ? wanted : old]);
        expect([at, shown(id)]).toEqual([at, left]);
        expect(await getAims(account)).toEqual({});
      }
    },
  );
});
