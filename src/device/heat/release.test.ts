import { Api } from "@/cloud/Api";
import { resumeAims } from "@/cloud/aims/pursueAim";
import { commandDevice } from "@/cloud/commands/commandDevice";
import { succeeded } from "@/cloud/results";
import { type Fault, finish, pass, passMinutes, spoil } from "@/cloud/testing/faults";
import { enterHeldCloud } from "@/cloud/testing/heldCloud";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { pause } from "@/timing";
import { heatersOf } from "./drivers";
import { heatAim } from "./heat";
import { release } from "./release";

const [THERMOSTAT, HEATER, GROUP] = [1, 2, 3];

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

let cloud: Awaited<ReturnType<typeof enterHeldCloud>>;

beforeEach(async () => {
  cloud = await enterHeldCloud();
  spoil();
});
afterEach(() => cloud.close());

async function furnish(...records: object[]) {
  await finish(cloud.reset(records));
  await finish(Api.getObjects());
}
const heat = () => finish(cloud.statusOf(HEATER));
const deleteThermostat = () => {
  const record = getObjectById(appState(), THERMOSTAT);
  return release(record ? heatersOf(record) : [], async () => succeeded(await Api.deleteObject(THERMOSTAT)));
};

test.each<[string, string, object[]]>([
  ["goes off", "off", [regulation, heater]],
  [
    "goes off in a group",
    "off",
    [
      { ...application, id: THERMOSTAT, parameters: { heaters: [GROUP] } },
      heater,
      { id: GROUP, typeName: "composite", name: "Heaters", components: [HEATER] },
    ],
  ],
  [
    "keeps the frost out on a pilot wire",
    "frost-free",
    [
      { ...application, id: THERMOSTAT },
      { ...heater, typeName: "EzspWirePilot", statuses: { status: "comfort-1" } },
    ],
  ],
  [
    "goes off beside a thermostat that is off, and a programme that is",
    "off",
    [
      regulation,
      heater,
      { ...application, statuses: { mode: "off" } },
      { ...programme, flags: { deactivated: true } },
    ],
  ],
  ["heats on for another thermostat", "on", [regulation, heater, application]],
  ["heats on by its own programme", "on", [regulation, heater, programme]],
  ["heats on if the thermostat was off", "on", [{ ...regulation, statuses: { status: "off" } }, heater]],
])("a heater whose thermostat is deleted %s", async (_, left, records) => {
  await furnish(...records);
  expect(await finish(deleteThermostat())).toBe(true);
  await pass(2000);
  expect(await heat()).toBe(left);
  await passMinutes(15);
  expect(await heat()).toBe(left);
});

test.each<[Fault, string, string]>([
  ["refused", "heats on", "on"],
  ["late", "goes off by then", "off"],
  ["lost after the deed", "goes off", "off"],
  ["the last before the app is closed", "goes off once it is opened", "off"],
  ["the last before the app is closed", "stays as somebody has switched it on since", "on"],
])("where the deletion is %s, the heater %s", async (fault, end, left) => {
  await furnish(regulation, heater);
  spoil(fault, 1);
  expect(await finish(deleteThermostat())).toBe(false);
  spoil();
  if (end.includes("since")) {
    await pass(5000);
    await finish(cloud.report(HEATER, "status", "on"));
  }
  await finish(resumeAims(appState().user.id ?? -1, [heatAim]));
  await passMinutes(15);
  expect(await heat()).toBe(left);
});

test("a heater that is switched on while the cloud still deletes its thermostat stays on", async () => {
  await furnish(regulation, { ...heater, statuses: { status: "off" } });
  const deletion = release([HEATER], async () => {
    await pause(5000);
    return succeeded(await Api.deleteObject(THERMOSTAT));
  });
  await pass(3000);
  expect(await finish(commandDevice({ id: HEATER, action: "ON", expected: { status: "on" } }))).toBe(true);
  expect(await finish(deletion)).toBe(true);
  await passMinutes(15);
  expect(await heat()).toBe("on");
});

test("a heater goes off though its reports are dated by a clock that is ahead", async () => {
  await furnish(regulation, heater);
  jest.setSystemTime(Date.now() - 300_000);
  await finish(deleteThermostat());
  await passMinutes(15);
  expect(await heat()).toBe("off");
});

test("a heater heats on for another thermostat that the cloud doesn't name among its users", async () => {
  const group = { id: GROUP, typeName: "composite", name: "Heaters", components: [HEATER] };
  await furnish(regulation, heater, group, { ...application, parameters: { heaters: [GROUP] } });
  const silence = jest.spyOn(Api, "findUsers").mockResolvedValue({ found: [], byNow: [] });
  await finish(deleteThermostat());
  await passMinutes(15);
  silence.mockRestore();
  expect(await heat()).toBe("on");
});

test("a heater that is taken out of a driven group goes off, and the others heat on", async () => {
  const other = { ...heater, id: 4, name: "Other heater" };
  const group = { id: GROUP, typeName: "composite", name: "Heaters", components: [HEATER, other.id] };
  await furnish(heater, other, group, { ...application, parameters: { heaters: [GROUP] } });
  await finish(release([HEATER], async () => succeeded(await Api.modifyAGroup(GROUP, `[${other.id}]`))));
  await pass(2000);
  expect([await heat(), await finish(cloud.statusOf(other.id))]).toEqual(["off", "on"]);
});
