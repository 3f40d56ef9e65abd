import type { ServerObject } from "@/records/types";
import { objectUpdateFromWebsocket, plainAction } from "@/store/actions";
import { getObjectById } from "@/store/selectors";
import { createAppStore } from "../store";

const gateways = { 7: "gw" };
const device = (id: number, fields: Partial<ServerObject> = {}): ServerObject => ({
  id,
  name: `device ${id}`,
  className: "Light",
  typeName: "KavelaLight",
  gw: { uri: "/7" },
  eventId: `event/io/${id}/`,
  ...fields,
});

function home(...objects: ServerObject[]) {
  const store = createAppStore();
  store.dispatch(plainAction("OBJECTS:GET", { objects, gateways }));
  const updates = jest.fn();
  store.subscribe(updates);
  return {
    store,
    updates,
    report: (id: number, name: string, value: string) =>
      store.dispatch(objectUpdateFromWebsocket(`gw_event/io/${id}/`, name, value)),
    statusesOf: (id: number) => getObjectById(store.getState(), id)?.statusDictionary,
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a device's reports are applied together, once it has been quiet for 250 ms", () => {
  const { report, updates, statusesOf } = home(device(1), device(2));
  report(1, "status", "on");
  jest.advanceTimersByTime(200);
  report(1, "level", "20");
  report(2, "status", "on");
  report(1, "status", "off");
  jest.advanceTimersByTime(249);
  expect(updates).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(updates).toHaveBeenCalledTimes(2);
  expect(statusesOf(1)).toEqual({ status: "off", level: "20" });
  expect(statusesOf(2)).toEqual({ status: "on" });
});

test.each<[string | number | boolean | undefined, string, boolean]>([
  [21, "21", false],
  ["21", "21.0", true],
  [true, "1", false],
  [0, "", false],
  ["on", "off", true],
  [undefined, "0", true],
])("with the value %j in the store, a report of %j is applied: %s", (stored, reported, isApplied) => {
  const { report, store, updates } = home(device(1));
  store.dispatch(plainAction("OBJECT::UPDATE::STATUSES", { objectId: 1, value: { level: stored } }));
  updates.mockClear();
  report(1, "level", reported);
  jest.runAllTimers();
  expect(updates).toHaveBeenCalledTimes(isApplied ? 1 : 0);
});

test("a device's reports are applied even if its record's event path has no final slash", () => {
  const { report, statusesOf } = home(device(1, { eventId: "event/io/1" }));
  report(1, "status", "on");
  jest.runAllTimers();
  expect(statusesOf(1)).toEqual({ status: "on" });
});

test("a report of the stored value cancels a new value that hasn't been applied yet", () => {
  const { report, statusesOf } = home(device(1, { statuses: [{ name: "status", value: "off" }] }));
  report(1, "status", "on");
  report(1, "status", "off");
  jest.runAllTimers();
  expect(statusesOf(1)).toEqual({ status: "off" });
});

test.each([
  ['{"type":"answer","sdp":"x"}', "answer"],
  ['{"candidate":"x"}', "ice"],
  ["null", "ice"],
  ["not json", "nothing"],
])("a door's signal `%s` is stored at once as %s", (text, name) => {
  const { report, statusesOf } = home(device(1));
  report(1, "ice", text);
  expect(statusesOf(1)).toEqual(name === "nothing" ? {} : { [name]: text });
});

test("a new device that arrives alone counts as just paired; a new task is linked to its device", () => {
  const { store } = home(device(17));
  const add = (...datas: ServerObject[]) => store.dispatch(plainAction("OBJECT::ADD", { datas, gateways }));
  const task = (id: number, description: unknown) =>
    device(id, { name: "__Task-Delay-Delay-17", typeName: "SchedulerTask", description });
  add(device(2));
  add(device(3), device(4));
  add(task(5, { scenarioId: 50 }));
  add(task(6, '{"scenarioId":60}'));
  add(task(7, {}));
  const { pairing, loaded } = store.getState().objects;
  expect(pairing).toEqual([{ id: 2, name: "device 2" }]);
  expect(loaded).toEqual([17, 2, 3, 4, 5, 6, 7]);
  expect(getObjectById(store.getState(), 17)?.tasks).toEqual([
    { taskName: "__Task-Delay-Delay-17", schedulerTaskId: 5, scenarioId: 50 },
    { taskName: "__Task-Delay-Delay-17", schedulerTaskId: 6, scenarioId: 60 },
  ]);
});
