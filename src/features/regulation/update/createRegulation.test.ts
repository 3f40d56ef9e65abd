import { Api } from "@/cloud/Api";
import { connectToCloud, DEMO } from "@/cloud/testing/simulatedCloud";
import { eventually } from "../../../../simulator/testing/eventually";
import { createRegulation } from "./createRegulation";

let cloud: Awaited<ReturnType<typeof connectToCloud>>;

beforeEach(async () => {
  cloud = await connectToCloud();
});
afterEach(() => cloud.close());

test("a new regulation gets a probe, heaters and a week; if its name is taken, no heater loses its own programme", async () => {
  await cloud.reset([
    { typeName: "KavelaProbe", name: "Probe", statuses: { setpoint: "19" } },
    { typeName: "KavelaHeater", name: "Heater" },
  ]);
  await Api.login(DEMO.login, DEMO.password);
  await Api.getObjects();
  const [probe, heater] = [(await cloud.record("Probe")).id, (await cloud.record("Heater")).id];
  const create = () => createRegulation("Bedroom", { probe, heaters: [heater], delay: 10 });

  const id = await create();
  await eventually(async () => {
    const { parameters = {} } = await cloud.record(id ?? -1);
    expect(parameters).toMatchObject({
      probe_id: String(probe),
      control_id: String(probe),
      heater_ids: [String(heater)],
      delay: "10",
    });
    const { prog } = parameters as { prog?: object[] };
    expect(prog?.at(-1)).toMatchObject({ cron: null });
  });

  const description = { date: "0 0 6 ? * 2", objectId: String(heater), action: "ON" };
  const programme = { typeName: "SchedulerTask", name: `__Heat-Sched-${heater}-a1`, description };
  await cloud.call("POST", "records", [programme]);
  await Api.getObjects();
  expect(await create()).toBeUndefined();
  expect(await cloud.record(programme.name)).toBeDefined();
});
