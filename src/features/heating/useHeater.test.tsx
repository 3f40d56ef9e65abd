import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { Api } from "@/cloud/Api";
import { createAppStore } from "@/cloud/store";
import { wirePilotDefaultScheduledatas } from "@/config/products";
import type { ServerObject } from "@/records/types";
import { AppContextProvider } from "@/shell/AppContext";
import { plainAction, updateFlags } from "@/store/actions";
import { useHeater } from "./useHeater";

const record = (id: number, typeName: string, fields: Partial<ServerObject> = {}): ServerObject => ({
  id,
  name: `record ${id}`,
  typeName,
  className: typeName,
  statuses: [],
  ...fields,
});
const task = (id: number, hour: number, action: string, deactivated = false) =>
  record(id, "SchedulerTask", {
    description: JSON.stringify({ date: `0 0 ${hour} ? * 2,3,4,5,6,7,1`, objectId: "1", action }),
    flags: { deactivated },
  });

async function heaterOf(...objects: ServerObject[]) {
  const store = createAppStore();
  Api.injectStore(store);
  store.dispatch(plainAction("OBJECTS:GET", { objects, gateways: {} }));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <AppContextProvider>{children}</AppContextProvider>
    </Provider>
  );
  const { result } = await renderHook(() => useHeater(1), { wrapper });
  return { store, result };
}

test("a heater's week is made of its tasks, and runs if the first of them is active", async () => {
  const { store, result } = await heaterOf(
    record(1, "KavelaWirePilot"),
    task(2, 0, "ECO", true),
    task(3, 7, "COMFORT"),
  );
  const day = [
    { start: "00:00", end: "07:00", mode: "eco" },
    { start: "07:00", end: "24:00", mode: "comfort" },
  ];
  expect(result.current.scheduleDatas).toEqual(Array.from({ length: 7 }, () => day));
  expect(result.current.isActivated).toBe(false);

  // As another phone would switch it on.
  await act(async () => {
    store.dispatch(updateFlags(2, { deactivated: false }));
  });
  expect(result.current.isActivated).toBe(true);
});

test.each([
  ["KavelaWirePilot", wirePilotDefaultScheduledatas],
  ["EzspHeater", Array.from({ length: 7 }, () => [{ start: "00:00", end: "23:59", mode: "off" }])],
])(
  "a heater of the type %s without tasks has its kind's default week, which doesn't run",
  async (typeName, week) => {
    const { result } = await heaterOf(record(1, typeName));
    expect(result.current.scheduleDatas).toEqual(week);
    expect(result.current.isActivated).toBe(false);
  },
);
