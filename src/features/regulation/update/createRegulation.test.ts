import { Api } from "@/cloud/Api";
import { connectToCloud, DEMO } from "@/cloud/testing/simulatedCloud";
import { eventually } from "../../../../simulator/testing/eventually";
import { createRegulation } from "./createRegulation";

test("a new regulation has its parts and a week, and none without a name of its own", async () => {
  const cloud = await connectToCloud();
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
  expect(await create()).toBeUndefined();
  await cloud.close();
});
