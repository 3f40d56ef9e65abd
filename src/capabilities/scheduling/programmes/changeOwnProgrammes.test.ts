import { Api } from "@/cloud/Api";
import { commandDevice } from "@/cloud/commands/commandDevice";
import { tellFailuresWith } from "@/cloud/commands/tellCommandFailure";
import { finish, passMinutes, setFault } from "@/cloud/testing/faults";
import { enterHeldCloud } from "@/cloud/testing/heldCloud";
import { shownToasts } from "@/platform/toasts/shownToasts";
import { readDescription } from "@/records/taskDescription";
import { pause } from "@/timing";
import { changeProgramme, convertToSchedule, type HeatingWeek, switchProgramme, todayIndex } from "..";

const [GROUP, EARLY, NEW, RESTING] = [1, 2, 3, 4];

const week = (mode: string): HeatingWeek =>
  Array.from({ length: 7 }, () => [{ start: "00:00", end: "24:00", mode }]);
/** A heater's programme that a phone has saved earlier: one task for all days. */
const programme = (id: number, action: string, deactivated = false) => ({
  ...{ typeName: "SchedulerTask", name: `__Heat-Sched-${id}-a0`, flags: { deactivated } },
  description: { date: "0 0 0 ? * 2,3,4,5,6,7,1", objectId: String(id), action },
});
const home = [
  ...[EARLY, NEW, RESTING].map((id) => ({ id, typeName: "KavelaWirePilot", name: `Radiator ${id}` })),
  { id: GROUP, typeName: "composite", name: "Radiators", components: [EARLY, NEW, RESTING] },
  programme(EARLY, "COMFORT"),
  programme(RESTING, "HORS-GEL", true),
];

let cloud: Awaited<ReturnType<typeof enterHeldCloud>>;
const tell = jest.fn();

beforeEach(async () => {
  cloud = await enterHeldCloud();
  setFault();
  tell.mockClear();
  tellFailuresWith(tell);
});
afterEach(async () => {
  // The user is told only once of failures that come together. After a minute, those of the next test are told again.
  await passMinutes(1);
  await cloud.close();
});

async function furnish(...records: object[]) {
  await finish(cloud.reset([...home, ...records]));
  await finish(Api.getObjects());
}

const nothing = week("off")[0] ?? [];
/** Returns the week with today switched off all day. */
const restToday = (days: HeatingWeek) => days.with(todayIndex(), nothing);

/** Resolves to what is planned for the group and each radiator today and tomorrow, and to their present modes. */
async function state() {
  const records = await finish(cloud.records());
  return [GROUP, EARLY, NEW, RESTING].map((id) => {
    const tasks = records.filter(({ description }) => Number(readDescription(description).objectId) === id);
    const descriptions = tasks.map(({ description }) => readDescription(description));
    const days = convertToSchedule(id, descriptions);
    const [today, tomorrow] = [0, 1].map((ahead) => days[(todayIndex() + ahead) % 7]?.[0]?.mode);
    const isOn = tasks.some(({ flags }) => !flags.deactivated);
    const status = records.find((record) => record.id === id)?.statuses.find(({ name }) => name === "status");
    return [today && `${today}, then ${tomorrow}`, isOn && "runs", status?.value].filter(Boolean).join(": ");
  });
}

test.each<[string, () => Promise<unknown>, string[]]>([
  [
    "switching on a group's programme starts each heater's own week",
    () => switchProgramme(GROUP, true, week("comfort-1")),
    [
      "comfort, then comfort: runs: comfort",
      "comfort-1, then comfort-1: runs: comfort-1",
      "frost-free, then frost-free: runs: frost-free",
    ],
  ],
  [
    "switching off a group's programme keeps each heater's own week",
    () => switchProgramme(GROUP, false),
    ["comfort, then comfort: eco", "eco", "frost-free, then frost-free: eco"],
  ],
  [
    "changing a group's day changes that day in each heater's own week",
    () => changeProgramme(GROUP, "KavelaWirePilot", restToday, () => week("comfort-1")),
    ["off, then comfort: runs: off", "off, then comfort-1: runs: off", "off, then frost-free: eco"],
  ],
])("%s", async (_, choose, left) => {
  await furnish();
  expect(await finish(choose())).toBe(true);
  await passMinutes(1);
  expect(await state()).toEqual(["", ...left]);
});

// Older versions of the app stored one programme for the whole group.
test("when one heater's programme is switched, the group's old programme moves to the heaters that run none", async () => {
  await furnish(programme(GROUP, "COMFORT -2"));
  expect(await finish(switchProgramme(EARLY, false))).toBe(true);
  expect(await state()).toEqual([
    "",
    "comfort, then comfort: eco",
    "comfort-2, then comfort-2: runs: eco",
    "comfort-2, then comfort-2: runs: eco",
  ]);
});

test("a group's programme skips heaters that belong to a regulation; if all of them do, the user is told", async () => {
  const regulate = (heaters: number[]) => ({
    ...{ typeName: "application", appName: "Régulation_de_température", name: "Regulation" },
    parameters: { heater_ids: heaters.join() },
  });
  await furnish(regulate([NEW]));
  expect(await finish(switchProgramme(GROUP, true, week("comfort-1")))).toBe(true);
  expect((await state())[2]).toBe("eco");
  expect(tell).not.toHaveBeenCalled();

  await furnish(regulate([EARLY, NEW, RESTING]));
  expect(await finish(switchProgramme(GROUP, false))).toBe(true);
  expect(await finish(switchProgramme(GROUP, true, week("comfort-1")))).toBe(false);
  expect(shownToasts.get().map(({ text }) => text)).toEqual([
    'This object is present in the application "Regulation". It cannot be programmed individually.',
  ]);
  expect(tell).not.toHaveBeenCalled();
});

test("when one heater of a group can't be changed, the user is told which one", async () => {
  await furnish();
  const { id } = await finish(cloud.record(`__Heat-Sched-${EARLY}-a0`));
  await finish(cloud.next({ method: "PUT", path: `my/objects/${id}`, status: 500 }));
  expect(await finish(switchProgramme(GROUP, false))).toBe(true);
  expect(tell.mock.calls).toEqual([[EARLY, "setting"]]);
});

test("a user who switches on a programme is told if the heater has no power", async () => {
  await furnish();
  await finish(cloud.report(EARLY, "present", "0"));
  expect(await finish(switchProgramme(EARLY, true))).toBe(true);
  await passMinutes(1);
  expect(tell.mock.calls).toEqual([[EARLY, "command"]]);
});

test("when two phones save a week at the same time, the heater follows the week saved last", async () => {
  await furnish();
  const send = globalThis.fetch;
  globalThis.fetch = async (url, init) => {
    const answer = await send(url, init);
    if (init?.method !== "PUT") return answer;
    globalThis.fetch = send;
    await cloud.call("POST", "records", [
      { ...programme(NEW, "HORS-GEL"), name: `__Heat-Sched-${NEW}-other` },
    ]);
    return answer;
  };
  await finish(switchProgramme(NEW, true, week("comfort-1")));
  await passMinutes(1);
  expect((await state())[2]).toBe("frost-free, then frost-free: runs: frost-free");
});

test("a heater takes its mode from the latest change of its programme, unless the user has chosen a mode since", async () => {
  await furnish();
  const change = (mode: string) =>
    changeProgramme(
      EARLY,
      "KavelaWirePilot",
      () => week(mode),
      () => [],
    );
  // A programme's name contains the time of its save, so the two saves mustn't fall into the same millisecond.
  const send = globalThis.fetch;
  globalThis.fetch = (...request) => pause(10).then(() => send(...request));
  await finish(Promise.all([change("comfort-1"), change("comfort-2")]));
  await passMinutes(1);
  expect(await finish(cloud.statusOf(EARLY))).toBe("comfort-2");

  const saving = change("comfort");
  await finish(commandDevice({ id: EARLY, action: "OFF", expected: { status: "off" } }));
  await finish(saving);
  await passMinutes(1);
  expect(await finish(cloud.statusOf(EARLY))).toBe("off");
});
