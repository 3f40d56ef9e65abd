/*
 * Runs `useMotorTest` against a fake board, whose `values` are what the hook reads and whose `log`
 * lists the orders and writes it has taken. Each test opens the hook with the first leaf's test
 * already under way, presses buttons through the hook's returned functions, and lets fake time
 * pass. It then compares the step on show and the exact order of the log. Since the log starts
 * with the first leaf's own order, most expectations begin with `MOTOR_1_DRIVE=open`.
 */
import { act, renderHook } from "@testing-library/react-native";
import { fakeBoard } from "../../testing/fakeBoard";
import { useMotorTest } from "./useMotorTest";

/**
 * Jest lifts the mocks above the imports, and lets their factories refer only to outer variables
 * whose names start with `mock`. The value is read at each render, so a test can change it midway.
 */
let mockIsFocused = true;
jest.mock("@react-navigation/native", () => ({ useIsFocused: () => mockIsFocused }));
// The app counts as being in front throughout, so that only the focus of the page can interrupt a
// test.
jest.mock("@/platform/appPresence", () => ({
  appPresence: { current: () => "active", subscribe: () => () => undefined },
}));
jest.mock("@/store/hooks", () => ({ useAppSelector: () => false }));

// The hook pauses for seconds at a time. With fake timers, `pass` gets through them at once and
// can stop a millisecond short.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

type Test = ReturnType<typeof useMotorTest>;
type Press = (test: Test) => unknown;

const opened1: Press = (test) => test.confirm("M1");
const opened2: Press = (test) => test.confirm("M2");
const stuck1: Press = (test) => test.refuse("M1");
const stuck2: Press = (test) => test.refuse("M2");
const oneLeaf: Press = (test) => test.confirmSingleLeaf();

/**
 * The gate is closed and has two leaves unless `values` says otherwise. As M1's test is started
 * here, a test that cares about the gate's first state has to give it in `values`.
 */
async function openTest(isSliding = false, values = {}) {
  const board = fakeBoard({ BOARD_STATUS: "on", GATE_STATUS: "closed", GATE_TYPE: "2", ...values });
  const { result, rerender } = await renderHook(() => useMotorTest(isSliding, () => undefined), {
    wrapper: board.wrapper,
  });
  // The `void` leaves the action's promise unawaited: a press may start work that needs `pass` to
  // finish, and waiting for it here would hang. `result.current` is read at the press, so the
  // choice gets the newest functions.
  const press = (choice: Press) => act(async () => void choice(result.current));
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  await press((test) => test.test("M1"));
  // The rerender is needed because changing the variable alone doesn't make the hook look at the
  // focus again.
  const setFocused = async (isFocused: boolean) => {
    mockIsFocused = isFocused;
    await rerender(undefined);
  };
  return { board, result, press, pass, setFocused };
}

test.each([
  ["both leaves open", [opened1, opened2], ["MOTOR_1_DRIVE=open", "MOTOR_2_DRIVE=open", "GATE_TYPE=0"]],
  ["there is one leaf", [opened1, oneLeaf], ["MOTOR_1_DRIVE=open", "MOTOR_2_DRIVE=open", "GATE_TYPE=1"]],
  [
    "the second leaf opens once its motor is reversed",
    [opened1, stuck2, opened2],
    [
      "MOTOR_1_DRIVE=open",
      "MOTOR_2_DRIVE=open",
      "stop",
      "MOTOR_2_FLIP=0",
      "MOTOR_2_DRIVE=open",
      "GATE_TYPE=0",
    ],
  ],
])("when %s, the board is told how many leaves its gate has", async (_, answers, writes) => {
  // Only the third case reads this direction: 1 is turned into 0.
  const { board, result, press, pass } = await openTest(false, { MOTOR_2_FLIP: "1" });
  for (const choice of answers) {
    await press(choice);
    // As long as the pause after a reversal, so that the new opening order is out before the next
    // answer.
    await pass(2000);
  }
  expect(result.current.page).toBe("testComplete");
  expect(board.log).toEqual(writes);
});

// The sliding gate skips the second leaf although its GATE_TYPE is 2, because `isSliding` is
// enough. The other gate skips it because of the 1 read when the page opens. Neither writes
// GATE_TYPE.
test.each([
  ["a sliding gate", true, "2"],
  ["an installed gate with one leaf", false, "1"],
])("%s has only one motor to test", async (_, isSliding, GATE_TYPE) => {
  const { board, result, press } = await openTest(isSliding, { GATE_TYPE });
  await press(opened1);
  expect(result.current.page).toBe("testComplete");
  expect(board.log).toEqual(["MOTOR_1_DRIVE=open"]);
});

test("a motor that doesn't open its leaf is reversed once; if that doesn't help, it counts as broken", async () => {
  const { board, result, press, pass } = await openTest(false, { MOTOR_1_FLIP: "0" });
  await press(stuck1);
  // With the next pass of 1 ms this makes the 2000 ms that a reversed motor needs. One millisecond
  // earlier, no second opening order may be in the log.
  await pass(1999);
  expect(result.current.tests.M1.step).toBe("autoFix");
  expect(board.log).toEqual(["MOTOR_1_DRIVE=open", "stop", "MOTOR_1_FLIP=1"]);
  await pass(1);
  expect(result.current.tests.M1.step).toBe("again");
  // The second refusal still stops the leaf, but writes no direction: the count is now 2.
  await press(stuck1);
  expect(result.current.tests.M1.step).toBe("error");
  expect(board.log).toEqual(["MOTOR_1_DRIVE=open", "stop", "MOTOR_1_FLIP=1", "MOTOR_1_DRIVE=open", "stop"]);
});

test("a leaf that stands open is closed before its test, unless the user presses stop", async () => {
  const { board, result, press, pass } = await openTest(false, { GATE_STATUS: "open" });
  const step = () => result.current.tests.M1.step;
  // After a stop, a new test asks the gate again how it stands.
  await pass(1000);
  // A stop while the step is "closing" takes the test back to "ready", unlike one during the
  // question, which keeps the question on the page.
  await press((test) => test.stop("M1"));
  expect(step()).toBe("ready");
  await press((test) => test.test("M1"));
  // The step already says "closing", although no order has been logged yet.
  await pass(2999);
  expect([step(), board.log]).toEqual(["closing", []]);
  // This "open" is still the state from before the order.
  await pass(1500);
  expect(step()).toBe("closing");
  // The leaf needn't be fully closed: having left "open" and come to rest part way, it has room to
  // show that it opens.
  for (const GATE_STATUS of ["closing", "middle_40"]) {
    board.values.GATE_STATUS = GATE_STATUS;
    await pass(500);
  }
  expect(step()).toBe("question");
  expect(board.log).toEqual(["MOTOR_1_DRIVE=close", "MOTOR_1_DRIVE=open"]);

  // The first leaf opens again. The second still stands open from before the test.
  board.values.GATE_STATUS = "opening";
  // "opening" alone wouldn't count as open. M2 is closed first because the hook noted, before the
  // first leaf moved, that the whole gate stood open.
  await press(opened1);
  await pass(3000);
  await press((test) => test.stop("M2"));
  // A long wait, to show that the opening which would have followed the closing is dropped by the
  // stop.
  await pass(60_000);
  expect(result.current.tests.M2.step).toBe("ready");
  // Leaves out the two orders of the first leaf, checked above.
  expect(board.log.slice(2)).toEqual(["MOTOR_2_DRIVE=close", "stop"]);
});

test.each([
  ["says that it opens", opened1, "MOTOR_2_DRIVE=open"],
  ["has it open once more", (test: Test) => test.test("M1"), "MOTOR_1_DRIVE=close"],
])("a leaf that the user stops while it opens stands still until the user %s", async (_, choice, next) => {
  // The gate then reports "middle_40". For M1 that counts as open, so another test closes the leaf
  // first. For M2 it may just be the first leaf's doing, and as the gate wasn't open before, M2 is
  // opened at once.
  const { board, result, press, pass } = await openTest();
  await press((test) => test.stop("M1"));
  board.values.GATE_STATUS = "middle_40";
  await pass(60_000);
  expect(result.current.tests.M1).toMatchObject({ step: "question", isStopped: true });
  expect(board.log).toEqual(["MOTOR_1_DRIVE=open", "stop"]);
  await press(choice);
  await pass(3000);
  expect(board.log[2]).toBe(next);
});

// Part way counts as open for M1 only, hence "close" and then "open" in the fourth row. A plain
// "open" before M2's test closes that leaf first, as in the last row. Unknown or unreadable states
// count as not open.
test.each([
  ["unknown", "unknown", "open", "open"],
  ["closed", "opening", "open", "open"],
  ["ble read error :GATE_STATUS", "middle_50", "open", "open"],
  ["middle_50", "middle_50", "close", "open"],
  ["closed", "open", "open", "close"],
])(
  "if the gate reports %p before leaf 1's test, and %p before leaf 2's, the first orders are %s and %s",
  async (first, second, ...orders) => {
    const { board, press, pass } = await openTest(false, { GATE_STATUS: first });
    // Leaves time for M1's first order, which comes later if the leaf has to be closed first.
    await pass(6000);
    board.values.GATE_STATUS = second;
    await press(opened1);
    await pass(3000);
    // Takes the first order of each motor, and then the part after the equals sign:
    // `MOTOR_1_DRIVE=close` gives "close".
    const told = ["MOTOR_1", "MOTOR_2"].map((motor) => board.log.find((order) => order.startsWith(motor)));
    expect(told.map((order) => order?.split("=")[1])).toEqual(orders);
  },
);

test("no motor is reversed while another phone runs the gate's self-learning", async () => {
  const { board, press, pass } = await openTest(false, { MOTOR_1_FLIP: "0" });
  // Set only after the first opening, which a learning gate would have refused. The reversal then
  // returns before it writes a direction.
  board.values.BOARD_STATUS = "autolearn_2/4";
  await press(stuck1);
  await pass(2000);
  expect(board.values.MOTOR_1_FLIP).toBe("0");
});

test("if the link is lost while a motor is reversed, a retry neither reverses the motor again nor moves it", async () => {
  const { board, result, press, pass } = await openTest(false, { MOTOR_1_FLIP: "0" });
  board.setInReach(false);
  await press(stuck1);
  expect(result.current.isSilent).toBe(true);

  board.setInReach(true);
  await press((test) => test.retry());
  // The retry includes the pause after the write, so the step turns "ready" only when this time is
  // over.
  await pass(2000);
  expect(result.current).toMatchObject({ isSilent: false, tests: { M1: { step: "ready" } } });
  expect(board.log).toEqual(["MOTOR_1_DRIVE=open", "stop", "MOTOR_1_FLIP=1"]);
  await press((test) => test.test("M1"));
  // The refusal from before the lost link still counts, so the user is asked "again". One more
  // refusal would end in "error".
  expect(result.current.tests.M1.step).toBe("again");
});

test("a motor isn't reversed before the board has told its present direction", async () => {
  // As a number this text is NaN, which the hook would take for "not 1" and answer by writing 1.
  // The board's real value, told later, is 1, so the right write is 0.
  const { board, result, press, pass } = await openTest(false, {
    MOTOR_1_FLIP: "ble read error :MOTOR_1_FLIP",
  });
  await press(stuck1);
  expect(result.current.isSilent).toBe(true);
  board.values.MOTOR_1_FLIP = "1";
  await press((test) => test.retry());
  await pass(2000);
  expect(board.log).toEqual(["MOTOR_1_DRIVE=open", "stop", "MOTOR_1_FLIP=0"]);
});

test("if the board doesn't take a leaf's order, the user isn't asked whether the leaf has opened", async () => {
  const { board, result, press } = await openTest();
  board.setInReach(false);
  await press(opened1);
  // The trouble is reported by `orders` here, not by `isSilent`, which belongs to reads and writes
  // such as those of a reversal.
  expect(result.current).toMatchObject({ orders: { trouble: "silent" }, tests: { M2: { step: "ready" } } });
  board.setInReach(true);
  await press((test) => test.orders.reconnect());
  expect(result.current.orders.trouble).toBeUndefined();
  // Reconnecting doesn't send the lost order for M2: the user has to press again.
  expect(board.log).toEqual(["MOTOR_1_DRIVE=open"]);
});

test("leaving the page stops the leaf, and no order is sent before the user is back", async () => {
  const { board, result, press, pass, setFocused } = await openTest(false, { MOTOR_1_FLIP: "0" });
  // The page is left during the pause after the reversal. The direction has been written by then,
  // but the opening that would follow is dropped.
  await press(stuck1);
  await setFocused(false);
  await pass(2000);
  expect(board.log).toEqual(["MOTOR_1_DRIVE=open", "stop", "MOTOR_1_FLIP=1"]);
  await setFocused(true);
  expect(result.current.tests.M1.step).toBe("ready");
  await press((test) => test.test("M1"));
  await setFocused(false);
  // This time the leaf is opening when the page is left, and the stop has to follow without any
  // press.
  expect(board.log.slice(-2)).toEqual(["MOTOR_1_DRIVE=open", "stop"]);
});
