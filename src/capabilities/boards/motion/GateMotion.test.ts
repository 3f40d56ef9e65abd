import type { BluetoothCentral } from "@/platform/bluetooth/types";
import { byteToString, stringToByte } from "../link/boardText";
import { GateMotion } from "./GateMotion";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const BOARD = "C4";
const command = (value: string, characteristic = "drive") => ({ service: "s", characteristic, value });
/** Returns the order that stops a movement. The movement lasts a minute at most. */
const stopOf = (value = "stop", characteristic?: string) => ({
  ...command(value, characteristic),
  until: Date.now() + 60_000,
});
const never = () => new Promise<never>(() => undefined);

/** The phone's Bluetooth driver, and a board that does what arrives. */
function createDriver() {
  const board = {
    arrived: [] as string[],
    isLinked: true,
    /** Called when the link is lost. */
    listeners: [] as ((lost: { peripheral: string }) => void)[],
    isInReach: true,
    /** How long it takes to close a link, in ms. */
    closingTime: 0,
    attempts: 0,
    /** What becomes of the next writes; those after them arrive. */
    next: [] as ("refused" | "silent" | "arrives, unanswered")[],
    /** What the board reports about its gate. Without it, the board leaves reads unanswered. */
    told: undefined as string | undefined,
  };
  const driver = {
    subscribe(_: string, listener: (lost: { peripheral: string }) => void) {
      board.listeners.push(listener);
      return () => undefined;
    },
    async write(_: string, __: string, ___: string, bytes: number[]) {
      if (!board.isLinked) throw new Error("Not connected");
      const fate = board.next.shift();
      if (fate === "refused") throw new Error("Refused");
      if (fate === "silent") return never();
      board.arrived.push(byteToString(bytes));
      return fate ? never() : undefined;
    },
    isConnected: async () => board.isLinked,
    async disconnect() {
      if (board.closingTime) await new Promise((resolve) => setTimeout(resolve, board.closingTime));
      board.isLinked = false;
      board.arrived.push("(link closed)");
      for (const listener of board.listeners) listener({ peripheral: BOARD });
    },
    async connect() {
      board.attempts += 1;
      if (!board.isInReach) throw new Error("Out of reach");
      board.isLinked = true;
    },
    retrieveServices: async () => ({}),
    read: async () => (board.told === undefined ? never() : stringToByte(board.told)),
  };
  const endWarning = jest.fn();
  /** Warns of a gate that may go on moving while no page says so. */
  const onUnseen = jest.fn(() => endWarning);
  const motion = new GateMotion(driver as unknown as BluetoothCentral, { onUnseen });
  const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);
  return { board, motion, onUnseen, endWarning, pass };
}

test("a stop is sent at once, and repeated until the board accepts it", async () => {
  const { board, motion, onUnseen, pass } = createDriver();
  await motion.order(BOARD, command("open"), stopOf());
  board.next = ["refused", "silent"];
  const stopped = motion.stop(BOARD);
  await pass(2900);
  expect(motion.stateOf(BOARD)).toBe("stopping");
  expect(onUnseen).toHaveBeenCalledTimes(1);
  await pass(100);
  expect(board.arrived).toEqual(["open", "(link closed)", "stop"]);
  expect([await stopped, motion.stateOf(BOARD)]).toEqual([true, "normal"]);
});

test("two stops of a gate in a row both succeed, and the user isn't warned", async () => {
  const { motion, onUnseen, pass } = createDriver();
  const stops = [0, 1].map(() => {
    motion.note(BOARD, stopOf());
    return motion.stop(BOARD);
  });
  await pass(100);
  expect([await Promise.all(stops), onUnseen.mock.calls]).toEqual([[true, true], []]);
});

test("while a board is out of reach, its stop is retried for as long as the leaf may move; after that, none is sent", async () => {
  const { board, motion, pass } = createDriver();
  await motion.order(BOARD, command("open"), stopOf());
  await pass(50_000);
  Object.assign(board, { isLinked: false, isInReach: false });
  const stopped = motion.stop(BOARD);
  await pass(9000);
  expect(motion.stateOf(BOARD)).toBe("stopping");
  await pass(2000);
  expect([await stopped, motion.stateOf(BOARD)]).toEqual([false, "normal"]);

  Object.assign(board, { isLinked: true, isInReach: true, arrived: [] });
  await motion.order(BOARD, command("open"), stopOf());
  await pass(61_000);
  await motion.stop(BOARD);
  expect(board.arrived).toEqual(["open"]);
});

test("a user who leaves the page of a gate that doesn't stop is warned on other pages, until the gate has stopped", async () => {
  const { board, motion, onUnseen, endWarning, pass } = createDriver();
  const leave = motion.subscribe(
    () => undefined,
    () => BOARD,
  );
  // A page about another gate doesn't warn of this one.
  motion.subscribe(
    () => undefined,
    () => "C5",
  );
  await motion.order(BOARD, command("open"), stopOf());
  Object.assign(board, { isLinked: false, isInReach: false });
  motion.stop(BOARD);
  await pass(2000);
  expect(onUnseen).not.toHaveBeenCalled();
  leave();
  await pass(0);
  expect([onUnseen.mock.calls.length, endWarning.mock.calls.length]).toEqual([1, 0]);
  board.isInReach = true;
  await pass(2000);
  expect([onUnseen.mock.calls.length, endWarning.mock.calls.length]).toEqual([1, 1]);
});

test("an order without an answer fails, and a stop follows in case the gate is moving", async () => {
  const { board, motion, pass } = createDriver();
  board.next = ["arrives, unanswered"];
  const order = motion.order(BOARD, command("open"), stopOf());
  order.catch(() => undefined);
  await pass(5000);
  await expect(order).rejects.toThrow("No answer");
  await pass(1000);
  expect(board.arrived).toEqual(["open", "(link closed)", "(link closed)", "stop"]);
});

test("a new order to one leaf replaces that leaf's pending stop, but not the other leaf's", async () => {
  const { board, motion, pass } = createDriver();
  const stopOther = stopOf("stop other", "other drive");
  await motion.order(BOARD, command("open"), stopOf());
  await motion.order(BOARD, command("open other", "other drive"), stopOther);
  Object.assign(board, { isLinked: false, isInReach: false });
  motion.stop(BOARD);
  await pass(2000);
  Object.assign(board, { isLinked: true, isInReach: true, arrived: [] });
  await motion.order(BOARD, command("close"), stopOf());
  await pass(2000);
  expect(board.arrived.filter((text) => !text.includes("link"))).toEqual(["close", "stop other"]);
});

test.each([
  ["closes only after that stop", false, ["open", "stop", "(link closed)"]],
  ["stays open if the app connects again meanwhile", true, ["open", "stop"]],
])("the link to a board with a pending stop %s", async (_, isUsed, arrived) => {
  const { board, motion, pass } = createDriver();
  await motion.order(BOARD, command("open"), stopOf());
  board.next = ["refused"];
  motion.stop(BOARD);
  await motion.central.disconnect(BOARD);
  if (isUsed) await motion.central.connect(BOARD);
  await pass(0);
  expect(board.arrived).toEqual(arrived);
});

test.each([
  ["then closes", false, ["(link closed)", "stop", "(link closed)"]],
  ["stays open while it is used", true, ["(link closed)", "stop"]],
])("after a restart, a gate that still moves is stopped over a link that %s", async (_, isUsed, arrived) => {
  const { board, motion, pass } = createDriver();
  board.isLinked = false;
  const stopped = motion.takeUp(BOARD, [stopOf()]);
  if (isUsed) await motion.central.connect(BOARD);
  await pass(0);
  expect([await stopped, board.arrived]).toEqual([true, arrived]);
});

test("a board whose link is being closed counts as not connected", async () => {
  const { board, motion, pass } = createDriver();
  board.closingTime = 100;
  motion.takeUp(BOARD, [stopOf()]);
  await pass(150);
  expect(board.arrived).toEqual(["(link closed)", "stop"]);
  const connected = motion.central.isConnected(BOARD);
  await pass(100);
  expect(await connected).toBe(false);
});

test.each([
  ["a leaf that was moving is stopped", {}, ["open", "(link closed)", "stop"]],
  ["a gate in self-learning isn't stopped", { isForAll: true }, ["open"]],
])("after a lost link, %s", async (_, learning, arrived) => {
  const { board, motion, pass } = createDriver();
  await motion.order(BOARD, command("open"), { ...stopOf(), ...learning });
  board.isLinked = false;
  for (const listener of board.listeners) listener({ peripheral: BOARD });
  await pass(1000);
  expect(board.arrived).toEqual(arrived);
});

const report = { service: "s", characteristic: "status" };

/** Returns the stops that reach the board of a moving gate once it has reported `told`. */
async function stopsOnceTold({ board, motion, pass }: ReturnType<typeof createDriver>, told: string) {
  await pass(1000);
  Object.assign(board, { told, arrived: [] });
  await pass(1000);
  motion.stop(BOARD);
  await pass(0);
  return board.arrived;
}

test.each([
  ["isn't sent to a leaf that has arrived", ["drive"], "open", []],
  ["isn't sent to a leaf that somebody else moves the other way", ["drive"], "closing", []],
  [
    "is sent to both leaves if one of them has reversed",
    ["drive", "other drive"],
    "closing",
    ["stop", "stop"],
  ],
  ["is sent to a leaf whose board reports an unknown state", ["drive"], "opening?", ["stop"]],
])("a stop %s", async (_, drives, told, stops) => {
  const driver = createDriver();
  driver.board.told = "opening";
  for (const drive of drives)
    await driver.motion.order(BOARD, command("open", drive), { ...stopOf("stop", drive), report });
  expect(await stopsOnceTold(driver, told)).toEqual(stops);
});

test.each([
  ["opening", "can still be stopped", ["1"]],
  ["closed", "can still be stopped", ["1"]],
  ["on", "is over, and no stop is sent", []],
  ["autolearn_ok", "is over, and no stop is sent", []],
])("when the board reports %p, the gate's self-learning %s", async (told, _, stops) => {
  const driver = createDriver();
  driver.board.told = "autolearn_1/4";
  await driver.motion.order(BOARD, command("1", "learn"), { ...stopOf("1", "stop"), report, isForAll: true });
  expect(await stopsOnceTold(driver, told)).toEqual(stops);
});

test("a stop is sent before the other writes that are waiting", async () => {
  const { board, motion, pass } = createDriver();
  await motion.order(BOARD, command("open"), stopOf());
  for (const value of ["1", "2"]) motion.central.write(BOARD, "s", "c", [value.charCodeAt(0)], 20);
  motion.stop(BOARD);
  await pass(0);
  expect(board.arrived).toEqual(["open", "stop", "1", "2"]);
});
