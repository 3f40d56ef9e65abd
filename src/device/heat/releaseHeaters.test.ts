import { Api } from "@/cloud/Api";
import { resumeAims } from "@/cloud/aims/pursueAim";
import { commandDevice } from "@/cloud/commands/commandDevice";
import { succeeded } from "@/cloud/results";
import { type Fault, finish, pass, passMinutes, setFault } from "@/cloud/testing/faults";
import { enterHeldCloud } from "@/cloud/testing/heldCloud";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { pause } from "@/timing";
import { deleteDevice } from "../commands/deleteDevice";
import { deviceTables } from "../deviceTables";
import { findDrivers, knownDriversOf } from "./drivers";
import { goesOff, keepsFrostOut } from "./ends";
import { heatAim } from "./heat";
import { releaseHeaters } from "./releaseHeaters";

const [THERMOSTAT, HEATER, GROUP] = [1, 2, 3];
const DAY = 24 * 60 * 60_000;

const regulation = {
  ...{ id: THERMOSTAT, typeName: "application", appName: "Régulation_de_température", name: "Thermostat" },
  parameters: { heater_ids: `${HEATER}`, delay: "5" },
};
const application = {
  ...{ typeName: "application", appName: "Thermostat", name: "Other thermostat" },
  parameters: { heaters: `[${HEATER}]` },
};
const heater = { id: HEATER, typeName: "KavelaHeater", name: "Heater", statuses: { status: "on" } };
const programme = {
  ...{ typeName: "SchedulerTask", name: `__Heat-Sched-${HEATER}-a1` },
  description: { date: "0 0 6 ? * 2", objectId: String(HEATER), action: "ON" },
};

Object.assign(deviceTables.heatEnds, { KavelaHeater: goesOff, EzspWirePilot: keepsFrostOut });

let cloud: Awaited<ReturnType<typeof enterHeldCloud>>;

beforeEach(async () => {
  cloud = await enterHeldCloud();
  setFault();
});
afterEach(() => cloud.close());

async function furnish(...records: object[]) {
  await finish(cloud.reset(records));
  await finish(Api.getObjects());
}
const heat = () => finish(cloud.statusOf(HEATER));

test.each<[string, string, object[]]>([
  ["goes off", "off", [regulation, heater]],
  [
    "goes off if the thermostat drove it through a group",
    "off",
    [
      { ...application, id: THERMOSTAT, parameters: { heaters: [GROUP] } },
      heater,
      { id: GROUP, typeName: "composite", name: "Heaters", components: [HEATER] },
    ],
  ],
  [
    "switches to frost-free if it has a pilot wire",
    "frost-free",
    [
      { ...application, id: THERMOSTAT },
      { ...heater, typeName: "EzspWirePilot", statuses: { status: "comfort-1" } },
    ],
  ],
  [
    "goes off if its other thermostat and its programme are off",
    "off",
    [
      regulation,
      heater,
      { ...application, statuses: { mode: "off" } },
      { ...programme, flags: { deactivated: true } },
    ],
  ],
  ["stays on if another thermostat heats with it", "on", [regulation, heater, application]],
  ["stays on if its own programme is active", "on", [regulation, heater, programme]],
  ["stays on if the thermostat was off", "on", [{ ...regulation, statuses: { status: "off" } }, heater]],
])("a heater whose thermostat is deleted %s", async (_, left, records) => {
  await furnish(...records);
  expect(await finish(deleteDevice(THERMOSTAT))).toBe(true);
  await pass(2000);
  expect(await heat()).toBe(left);
  await passMinutes(15);
  expect(await heat()).toBe(left);
});

test.each<[Fault, string, string, number]>([
  ["refused", "stays on", "on", 0],
  ["late", "goes off once it arrives, even if the thermostat switches it on before", "off", 20_000],
  ["carried out without an answer", "goes off", "off", 0],
  ["the last before the app is closed", "goes off at the next start", "off", 0],
  [
    "the last before the app is closed",
    "goes off even if the thermostat switches it on 1 s later",
    "off",
    1000,
  ],
  ["the last before the app is closed", "stays on if somebody switches it on 5 s later", "on", 5000],
])("if the request to delete a thermostat is %s, its heater %s", async (fault, _, left, switchedOnAfter) => {
  await furnish(regulation, heater);
  setFault(fault, 1);
  await finish(deleteDevice(THERMOSTAT));
  setFault();
  if (switchedOnAfter) {
    await pass(switchedOnAfter);
    await finish(cloud.report(HEATER, "status", "on"));
  }
  await finish(resumeAims(appState().user.id ?? -1, [heatAim]));
  await passMinutes(15);
  expect(await heat()).toBe(left);
});

test("a heater that is switched on while the cloud still deletes its thermostat stays on", async () => {
  await furnish(regulation, { ...heater, statuses: { status: "off" } });
  const deletion = releaseHeaters([THERMOSTAT], [HEATER], async () => {
    await pause(5000);
    return succeeded(await Api.deleteObject(THERMOSTAT));
  });
  await pass(3000);
  expect(await finish(commandDevice({ id: HEATER, action: "ON", expected: { status: "on" } }))).toBe(true);
  expect(await finish(deletion)).toBe(true);
  await passMinutes(15);
  expect(await heat()).toBe("on");
});

test.each([false, true])(
  "while the cloud still has a deleted thermostat, its heater can be switched on to stay (%s), or goes off soon",
  async (isWanted) => {
    await furnish(regulation, heater);
    await finish(cloud.pace("real"));
    await finish(deleteDevice(THERMOSTAT));
    await pass(3000);
    if (isWanted) await finish(commandDevice({ id: HEATER, action: "ON", expected: { status: "on" } }));
    const left = isWanted ? "on" : "off";
    for (let seconds = 0; seconds < 12; seconds += 1) await pass(1000);
    expect(await heat()).toBe(left);
    await passMinutes(15);
    expect(await heat()).toBe(left);
  },
);

test("a heater whose thermostat is deleted goes off, even if its reports are dated five minutes ahead", async () => {
  await furnish(regulation, heater);
  jest.setSystemTime(Date.now() - 300_000);
  await finish(deleteDevice(THERMOSTAT));
  await passMinutes(15);
  expect(await heat()).toBe("off");
});

test("a heater that another thermostat uses stays on, even if the cloud's search misses that thermostat", async () => {
  const group = { id: GROUP, typeName: "composite", name: "Heaters", components: [HEATER] };
  await furnish(regulation, heater, group, { ...application, parameters: { heaters: [GROUP] } });
  const silence = jest.spyOn(Api, "findUsers").mockResolvedValue([]);
  await finish(deleteDevice(THERMOSTAT));
  await passMinutes(15);
  silence.mockRestore();
  expect(await heat()).toBe("on");
});

test("a heater that leaves a thermostat's group goes off, and the others stay on", async () => {
  const other = { ...heater, id: 4, name: "Other heater" };
  const group = { id: GROUP, typeName: "composite", name: "Heaters", components: [HEATER, other.id] };
  await furnish(heater, other, group, { ...application, parameters: { heaters: [GROUP] } });
  const leave = async () => succeeded(await Api.modifyAGroup(GROUP, `[${other.id}]`));
  await finish(releaseHeaters(knownDriversOf(GROUP), [HEATER], leave));
  await pass(2000);
  expect([await heat(), await finish(cloud.statusOf(other.id))]).toEqual(["off", "on"]);
});

test("a heater that a thermostat drives through a group goes off when the group is deleted", async () => {
  const group = { id: GROUP, typeName: "composite", name: "Heaters", components: [HEATER] };
  await furnish(heater, group, { ...application, parameters: { heaters: [GROUP] } });
  await finish(deleteDevice(GROUP));
  await pass(2000);
  expect(await heat()).toBe("off");
});

test.each([1, 60])(
  "a heater that gets power again %s min after its thermostat's deletion goes off",
  async (minutes) => {
    await furnish(regulation, heater);
    await finish(cloud.report(HEATER, "present", "0"));
    await finish(deleteDevice(THERMOSTAT));
    await passMinutes(minutes);
    for (const [status, value] of Object.entries({ present: "1", status: "on" }))
      await finish(cloud.report(HEATER, status, value));
    await passMinutes(15);
    expect(await heat()).toBe("off");
  },
);

test("a heater that is switched on after its thermostat's deletion stays on", async () => {
  await furnish(regulation, heater);
  await finish(deleteDevice(THERMOSTAT));
  await pass(5000);
  expect(await heat()).toBe("off");
  await finish(cloud.call("POST", "records", [{ ...programme, id: 5 }]));
  await pass(60_000);
  await finish(cloud.report(HEATER, "status", "on"));
  await pass(60_000);
  await finish(cloud.call("DELETE", "records/5"));
  await passMinutes(15);
  expect(await heat()).toBe("on");
});

const [PROBE, WALL] = [6, 7];
const behindWall = { id: PROBE, typeName: "KavelaProbe", name: "Probe", gw: { name: "Wall" } };

test.each([
  ["its regulation's probe", PROBE],
  ["the wall thermostat that its regulation's probe is paired with", WALL],
])("a heater goes off for good when %s is deleted", async (_, lost) => {
  const parameters = { ...regulation.parameters, probe_id: String(PROBE) };
  const wall = { id: WALL, typeName: "Thermostat_482342", name: "Wall" };
  await furnish(wall, behindWall, heater, { ...regulation, parameters });
  await finish(cloud.report(PROBE, "temperature", "14"));
  expect(await heat()).toBe("on");
  const gateway = Number(getObjectById(appState(), WALL)?.gw);
  expect(await finish(deleteDevice(lost, lost === WALL ? gateway : undefined))).toBe(true);
  await pass(5000);
  expect(await heat()).toBe("off");
  expect((await finish(cloud.records())).some(({ id }) => id === PROBE)).toBe(false);
  await passMinutes(15);
  await finish(cloud.pass(DAY));
  expect(await heat()).toBe("off");
  expect((await finish(findDrivers(HEATER)))?.found).toEqual([]);
});

test("before a wall thermostat is deleted, only those heaters behind it that a regulation drives are switched off", async () => {
  const behind = { typeName: "KavelaHeater", gw: { name: "Wall" }, statuses: { status: "on" } };
  const wall = { id: WALL, typeName: "Thermostat_482342", name: "Wall" };
  await furnish(wall, { ...heater, ...behind }, { ...behind, id: 8, name: "Oven" }, regulation);
  const gateway = Number(getObjectById(appState(), WALL)?.gw);
  await finish(deleteDevice(WALL, gateway));
  const changes = (await finish(cloud.log())).filter(({ method }) => /PUT|DELETE/.test(String(method)));
  expect(changes.map(({ path }) => path?.split("/my/").at(-1))).toEqual([
    `objects/${HEATER}`,
    `gateways/${gateway}`,
  ]);
  expect(await finish(cloud.commands())).toEqual(["OFF"]);
});
