import { renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { Api } from "@/cloud/Api";
import { connectToCloud, DEMO } from "@/cloud/testing/simulatedCloud";
import { statusCommandOf } from "@/device/commands/statusCommandOf";
import { pause } from "@/timing";
import { eventually } from "../../../simulator/testing/eventually";
import { useProgrammeSwitch } from "./useProgrammeSwitch";

const [HEATER, TASK] = [1, 2];

let cloud: Awaited<ReturnType<typeof connectToCloud>>;

beforeEach(async () => {
  cloud = await connectToCloud();
});
afterEach(() => cloud.close());

test("a heater follows its programme once that is switched on, unless the user commands the heater meanwhile", async () => {
  const allDay = { date: "0 0 0 ? * 2,3,4,5,6,7,1", objectId: String(HEATER), action: "ON" };
  await cloud.reset([
    { id: HEATER, typeName: "KavelaHeater", name: "Heater" },
    {
      ...{ id: TASK, typeName: "SchedulerTask", name: `__Heat-Sched-${HEATER}-a1` },
      ...{ description: allDay, flags: { deactivated: true } },
    },
  ]);
  await Api.login(DEMO.login, DEMO.password);
  await Api.getObjects();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={cloud.store}>{children}</Provider>
  );
  const { result, unmount } = await renderHook(() => useProgrammeSwitch(HEATER), { wrapper });
  const programme = result.current;
  // The user leaves the page.
  await unmount();
  await programme.activateTasks();
  await eventually(async () => expect(await cloud.commands()).toEqual(["ON"]));

  await programme.deactivateTasks();
  await cloud.next({ method: "PUT", path: `my/objects/${TASK}`, hold: "programme" });
  const activation = programme.activateTasks();
  await cloud.untilHeld("programme");
  await statusCommandOf({ itemId: HEATER } as Parameters<typeof statusCommandOf>[0])("OFF", "off");
  await cloud.letGo("programme");
  await activation;
  await pause(300);
  expect(await cloud.commands()).toEqual(["ON", "OFF"]);
});
