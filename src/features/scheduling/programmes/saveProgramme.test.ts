import { Api } from "@/cloud/Api";
import { connectToCloud, DEMO } from "@/cloud/testing/simulatedCloud";
import { readDescription } from "@/records/taskDescription";
import { type HeatingWeek, saveSchedulesOnServer } from "..";

let cloud: Awaited<ReturnType<typeof connectToCloud>>;

beforeEach(async () => {
  cloud = await connectToCloud();
});
afterEach(() => cloud.close());

const always = (mode: string): HeatingWeek =>
  Array.from({ length: 7 }, () => [{ start: "00:00", end: "24:00", mode }]);

test("a saved programme replaces the one before in the cloud", async () => {
  await cloud.reset([{ typeName: "KavelaWirePilot", name: "Bathroom" }]);
  await Api.login(DEMO.login, DEMO.password);
  await Api.getObjects();
  const { id } = await cloud.record("Bathroom");
  const programmed = async () => {
    const records = await cloud.records();
    const actions = records.flatMap(({ typeName, description }) =>
      typeName === "SchedulerTask" ? [readDescription(description).action] : [],
    );
    return [...new Set(actions)];
  };

  await saveSchedulesOnServer(id, "KavelaWirePilot", always("eco"));
  expect(await programmed()).toEqual(["ECO"]);
  await saveSchedulesOnServer(id, "KavelaWirePilot", always("comfort"));
  expect(await programmed()).toEqual(["COMFORT"]);
});
