import type { BluetoothCentral } from "@/platform/bluetooth/types";

/** What the phone keeps while the app is closed. Reading and writing take it a moment. */
const mockStored = new Map<string, string>();
const mockMoment = () => new Promise(setImmediate);
jest.mock("@/platform/storage", () => ({
  storage: {
    get: (key: string) => mockMoment().then(() => mockStored.get(key) ?? null),
    set: (key: string, value: string) => mockMoment().then(() => mockStored.set(key, value)),
    remove: (key: string) => mockMoment().then(() => mockStored.delete(key)),
  },
}));
const kept = () => [...mockStored.values()].join();

afterEach(() => jest.useRealTimers());

const stopOf = (characteristic: string) => ({
  service: "s",
  characteristic,
  value: "stop",
  until: Date.now() + 60_000,
});

/** Starts the app, with a board that receives its orders by `write`. */
function startApp(write: (text: string) => Promise<void> = async () => undefined) {
  jest.resetModules();
  const { GateMotion }: typeof import("./GateMotion") = require("./GateMotion");
  const { openOrders }: typeof import("./openOrders") = require("./openOrders");
  const driver = {
    subscribe: () => () => undefined,
    write: (_: string, __: string, ___: string, bytes: number[]) => write(String.fromCharCode(...bytes)),
  };
  const motion = new GateMotion(driver as unknown as BluetoothCentral, { memory: openOrders });
  const order = (leaf: string, isWanted?: () => boolean) =>
    motion.order("C4", { service: "s", characteristic: leaf, value: "open" }, stopOf(leaf), isWanted);
  const leavesToStop = async () => (await openOrders.takeUp()).map(({ stop }) => stop.characteristic);
  return { motion, order, leavesToStop };
}

test("after the phone has ended the app, the next start knows which leaves may still be moving", async () => {
  const keptAtSending: string[] = [];
  const { order, motion } = startApp(async () => void keptAtSending.push(kept()));
  await order("leaf 1");
  expect(keptAtSending[0]).toContain("leaf 1");
  await motion.stop("C4");
  await order("leaf 2");
  expect(await order("leaf 1", () => false)).toBe(false);

  expect(await startApp().leavesToStop()).toEqual(["leaf 2"]);
  jest.useFakeTimers({ now: Date.now() + 2 * 60_000, doNotFake: ["setTimeout", "setImmediate", "nextTick"] });
  expect(await startApp().leavesToStop()).toEqual([]);
  await mockMoment();
  expect(kept()).toBe("");
});
