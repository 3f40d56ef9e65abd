import { Api } from "@/cloud/Api";
import { getAims } from "@/cloud/aims/keptAims";
import { resumeAims } from "@/cloud/aims/pursueAim";
import { type Fault, faults, finish, pass, passMinutes, setFault } from "@/cloud/testing/faults";
import { enterHeldCloud } from "@/cloud/testing/heldCloud";
import { readDescription } from "@/records/taskDescription";
import { appState } from "@/store/appStore";
import { pause } from "@/timing";
import { schedulingAims } from "../pages";
import { chooseCity } from "./homeCity";
import { leaveCities, moveLostPlans } from "./leaveCities";

const [SHUTTER, GROUP, LYON, BERLIN, GONE] = [41, 42, 51, 52, 53];
const shutter = { id: SHUTTER, typeName: "KavelaModuleShutter", name: "Shutter" };
const group = { id: GROUP, typeName: "composite", name: "Shutters", components: [SHUTTER] };
const lyon = { id: LYON, typeName: "WeatherSupport", name: "Lyon", created: 1 };
/** The home's present city: always the newest one, wherever the cloud lists it. */
const berlin = { id: BERLIN, typeName: "WeatherSupport", name: "Berlin", created: 2 };

/** A device's task at sunset, and the scenario that it runs. */
const plan = (device: number, schedulerId: number, deactivated = false) => [
  {
    ...{ id: device + 100, typeName: "Associations", name: `tas/${device}/__Task-Schedule-Close` },
    scriptActions: [{ type: "call", objectId: String(device), action: "DOWN", mArgs: [], oArgs: [] }],
  },
  {
    ...{ id: device + 200, typeName: "SchedulerTask", name: `__Task-Schedule-Close-${device}` },
    description: { event: "sunset", offset: -15, days: "2,1", schedulerId, scenarioId: device + 100 },
    flags: { deactivated },
  },
];

let cloud: Awaited<ReturnType<typeof enterHeldCloud>>;

beforeEach(async () => {
  cloud = await enterHeldCloud();
});
afterEach(() => cloud.close());

async function enter(...records: object[]) {
  setFault();
  await finish(cloud.reset([shutter, group, ...records]));
  await finish(Api.getObjects());
}

/** Resolves to the cities, and to each plan with the city whose sun it follows. */
async function home() {
  const records = await finish(cloud.records());
  const cities = records.filter(({ typeName }) => typeName === "WeatherSupport").map(({ name }) => name);
  const plans = records
    .filter(({ typeName }) => typeName === "SchedulerTask")
    .map(({ name, description, flags }) => {
      const { event, offset, days, schedulerId, scenarioId } = readDescription(description);
      const scenario = records.find(({ id }) => id === scenarioId) as {
        scriptActions?: { action: string }[];
      };
      const place = records.find(({ id }) => id === schedulerId)?.name;
      const deeds = scenario?.scriptActions?.map(({ action }) => action);
      return [
        name.split("-").pop(),
        place,
        event,
        offset,
        days,
        deeds,
        flags.deactivated ? "off" : "on",
      ].join(" ");
    });
  return [...cities, ...plans.sort()];
}

const movedAlone = ["Berlin", "42 Berlin sunset -15 2,1 DOWN off"];

test.each(Object.keys(faults) as Fault[])(
  "a plan that is off moves to the new city, even if one of the requests is %s",
  async (fault) => {
    for (let at = 1; ; at += 1) {
      await enter(berlin, lyon, ...plan(GROUP, LYON, true));
      const wasMade = setFault(fault, at);
      const isDone = await finish(leaveCities());
      setFault();
      if (isDone) expect([at, await home()]).toEqual([at, movedAlone]);
      if (!wasMade()) break;
      const account = appState().user.id ?? -1;
      if (fault === "the last before the app is closed") await finish(resumeAims(account, schedulingAims));
      for (let minutes = 0; minutes < 30; minutes += 1) await pass(60_000);
      expect([at, await home()]).toEqual([at, movedAlone]);
      expect(await getAims(account)).toEqual({});
    }
  },
);

test("a plan whose city is gone moves to the newest city; other plans and cities stay", async () => {
  await enter(berlin, lyon, ...plan(SHUTTER, GONE), ...plan(GROUP, LYON, true));
  await finish(cloud.next({ method: "PUT", path: "*", status: 500 }));
  await finish(moveLostPlans());
  await passMinutes(1);
  await finish(moveLostPlans());
  const [shutters, groups] = ["41 Berlin sunset -15 2,1 DOWN on", "42 Lyon sunset -15 2,1 DOWN off"];
  expect(await home()).toEqual(["Berlin", "Lyon", shutters, groups]);
});

test("plans move to the new city once it appears, even if its creation had seemed to fail", async () => {
  await enter(lyon, ...plan(GROUP, LYON, true));
  const creation = jest.spyOn(Api, "createWeatherObject").mockResolvedValue({ errCode: -1, errMsg: "" });
  expect(await finish(chooseCity("Berlin", BERLIN))).toMatchObject({ errCode: -1 });
  creation.mockRestore();
  await passMinutes(1);
  expect(await home()).toEqual(["Lyon", "42 Lyon sunset -15 2,1 DOWN off"]);
  await finish(cloud.call("POST", "records", [berlin]));
  await passMinutes(3);
  expect(await home()).toEqual(movedAlone);
});

test("a city that the cloud creates late is deleted if the user has chosen another one since", async () => {
  const rennes = { id: 55, typeName: "WeatherSupport", name: "Rennes", realName: "id-55" };
  await enter(lyon, ...plan(GROUP, LYON));
  const creation = jest.spyOn(Api, "createWeatherObject").mockResolvedValue({ errCode: -1, errMsg: "" });
  expect(await finish(chooseCity("Rennes", rennes.id))).toMatchObject({ errCode: -1 });
  creation.mockRestore();
  expect(await finish(chooseCity("Berlin", BERLIN))).toMatchObject({ errCode: 200 });
  await passMinutes(1);
  await finish(cloud.call("POST", "records", [{ ...rennes, created: Date.now() }]));
  await passMinutes(3);
  expect(await home()).toEqual(["Berlin", "42 Berlin sunset -15 2,1 DOWN on"]);
  expect(await finish(chooseCity("Berlin", BERLIN))).toMatchObject({ errMsg: "object_exists" });
});

test("once the user has chosen another city, the old one is gone, even if a late request creates it again", async () => {
  await enter(lyon, ...plan(GROUP, LYON));
  const send = globalThis.fetch;
  globalThis.fetch = (...request) => {
    if (request[1]?.method !== "POST") return send(...request);
    globalThis.fetch = send;
    return faults.late(...request);
  };
  expect(await finish(chooseCity("Rennes", 55))).toMatchObject({ errCode: -1 });
  expect(await finish(chooseCity("Rennes", 55))).toMatchObject({ errCode: 200 });
  expect(await finish(chooseCity("Berlin", BERLIN))).toMatchObject({ errCode: 200 });
  await passMinutes(3);
  expect(await home()).toEqual(["Berlin", "42 Berlin sunset -15 2,1 DOWN on"]);
});

test.each([0, 300, 600, 900, 1200, 1500])(
  "on a slow line, the old city can be chosen again %i ms after the new one",
  async (delay) => {
    await enter({ ...lyon, realName: "id-1" }, ...plan(GROUP, LYON));
    const send = globalThis.fetch;
    globalThis.fetch = async (...request) => {
      await pause(300);
      return send(...request);
    };
    expect(await finish(chooseCity("Berlin", BERLIN))).toMatchObject({ errCode: 200 });
    await pass(delay);
    expect(await finish(chooseCity("Lyon", 1))).toMatchObject({ errCode: 200 });
    await passMinutes(1);
    expect(await home()).toEqual(["Lyon", "42 Lyon sunset -15 2,1 DOWN on"]);
  },
);

test("the old city can soon be chosen again in a cloud that creates and deletes slowly", async () => {
  await enter({ ...lyon, realName: "id-1" }, ...plan(GROUP, LYON));
  await finish(cloud.pace("real"));
  expect(await finish(chooseCity("Berlin", BERLIN))).toMatchObject({ errCode: 200 });
  await pass(1000);
  expect(await finish(chooseCity("Lyon", 1))).toMatchObject({ errCode: 200 });
  await passMinutes(2);
  expect(await home()).toEqual(["Lyon", "42 Lyon sunset -15 2,1 DOWN on"]);
});

test("the home's only city isn't deleted, even if a newer group contains it", async () => {
  await enter(lyon, { id: 54, typeName: "composite", name: "Outside", components: [LYON], created: 3 });
  await finish(leaveCities());
  await passMinutes(1);
  expect(await home()).toEqual(["Lyon"]);
});

test("the old city stays until its half-saved plan is complete; then all its plans move to the new one", async () => {
  const [scenario, task] = plan(SHUTTER, LYON);
  await enter(lyon, berlin, task as object);
  expect(await finish(leaveCities())).toBe(false);
  expect((await home()).slice(0, 2)).toEqual(["Lyon", "Berlin"]);
  await finish(cloud.call("POST", "records", [scenario, ...plan(GROUP, LYON, true)]));
  await passMinutes(2);
  expect(await home()).toEqual(["Berlin", "41 Berlin sunset -15 2,1 DOWN on", movedAlone[1]]);
});
