import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { createAppStore } from "@/cloud/store";
import { switchSlots } from "@/device/tasks/plan";
import { plainAction } from "@/store/actions";
import { useDeviceTasks } from "./useDeviceTasks";

const LAMP = 5;
const SECOND = 1000;
const noon = new Date(2030, 2, 3, 12).getTime();

beforeEach(() => jest.useFakeTimers({ now: noon }));
afterEach(() => jest.useRealTimers());

test.each([
  ["a timer of 20 minutes", { date: "+20m", created: noon }, 20 * 60],
  ["a timer that is off", { date: "+45s", created: noon, flags: { deactivated: true } }, 45],
  ["a task of today", { date: "20300303123015" }, 30 * 60 + 15],
  ["a timer whose beginning isn't known", { date: "+20m" }, undefined],
  ["a task of next year", { date: "20310303120000" }, undefined],
  ["a weekly task", { date: "00 00 12 ?  * 1" }, undefined],
])("%s can be switched until it has run, even if the cloud keeps it", async (_, { date, ...fields }, end) => {
  const store = createAppStore();
  const name = `__Task-Delay-Delay-${LAMP}`;
  const eventId = `event/scheduler/task/${name}/`;
  const task = { id: 20, typeName: "SchedulerTask", name, eventId, description: { date }, ...fields };
  store.dispatch(plainAction("OBJECTS:GET", { objects: [task], gateways: {} }));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(() => useDeviceTasks(LAMP, switchSlots), { wrapper });
  const pass = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * SECOND));
  const canBeSwitched = () => result.current.Delay?.taskObjectId !== undefined;

  // The cloud may be a little late.
  await pass((end ?? 7 * 24 * 3600) + 5);
  expect(canBeSwitched()).toBe(true);
  await pass(10);
  expect(canBeSwitched()).toBe(end === undefined);
  // The editor starts with what was chosen last.
  expect(result.current.Delay?.object?.id).toBe(20);
});
