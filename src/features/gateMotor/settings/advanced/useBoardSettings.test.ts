import { act, renderHook } from "@testing-library/react-native";
import { useObject } from "@/device/useObject";
import { fakeBoard } from "../../testing/fakeBoard";
import { closeByItself } from "./closeByItself";
import { useBoardSettings } from "./useBoardSettings";

jest.mock("@/device/useObject", () => ({ useObject: jest.fn() }));

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(useObject).mockReturnValue({
    statuses: { board_model: "QVN-438101" },
  } as unknown as ReturnType<typeof useObject>);
});
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

async function connect(values = {}) {
  const board = fakeBoard({ GATE_MODE: "0", MOTOR_DELAY2: "3000", ...values });
  const { result } = await renderHook(() => useBoardSettings(1), { wrapper: board.wrapper });
  await pass(0);
  return { board, settings: result };
}

test("of several quick changes, only the last one is sent, and it shows at once", async () => {
  const { board, settings } = await connect();
  const outcomes: Promise<string>[] = [];
  await act(async () => {
    for (const lag of [3500, 4000, 4500]) outcomes.push(settings.current.change("MOTOR_DELAY2", lag));
  });
  expect(settings.current.shown("MOTOR_DELAY2")).toBe("4500");
  await pass(0);
  expect(await Promise.all(outcomes)).toEqual(["outdated", "outdated", "taken"]);
  expect(board.log).toEqual(["MOTOR_DELAY2=4500"]);
});

test("a setting shows its old value again if the board is out of reach", async () => {
  const { board, settings } = await connect();
  board.setInReach(false);
  await act(async () => expect(await settings.current.change("MOTOR_DELAY2", 4500)).toBe("kept"));
  expect(settings.current.shown("MOTOR_DELAY2")).toBe("3000");
});

test("a setting that can't be read while another one is changed keeps its last known value", async () => {
  const { board, settings } = await connect({ GATE_MODE: "1" });
  board.values.GATE_MODE = "ble read error :GATE_MODE";
  await act(async () => expect(await settings.current.change("MOTOR_DELAY2", 4500)).toBe("taken"));
  expect(settings.current.shown("GATE_MODE")).toBe("1");
});

test("when several settings are changed together, each has its own outcome: taken, old value kept, or unknown", async () => {
  const { board, settings } = await connect();
  Object.assign(board.values, { MOTOR_STRENGTH: "1000", MOTOR_SPEED_MAX: "80", ACCELERATION: "20" });
  const { write, read } = board.wizard;
  jest.spyOn(board.wizard, "write").mockImplementation(async (setting, ...what) => {
    if (setting !== "MOTOR_SPEED_MAX") await write(setting, ...what);
    // Boards may tell a number with decimals.
    if (setting === "MOTOR_STRENGTH") board.values.MOTOR_STRENGTH = "1500.00";
    // The board has taken the value, but its answer is lost.
    if (setting !== "ACCELERATION") throw new Error("No answer");
  });
  jest
    .spyOn(board.wizard, "read")
    .mockImplementation(async (setting) => (setting === "ACCELERATION" ? "ble read error" : read(setting)));
  const wishes = { MOTOR_STRENGTH: 1500, MOTOR_SPEED_MAX: 90, ACCELERATION: 10 };
  await act(async () => {
    expect(Object.fromEntries(await settings.current.changeTogether(wishes))).toEqual({
      MOTOR_STRENGTH: "taken",
      MOTOR_SPEED_MAX: "kept",
      ACCELERATION: "unknown",
    });
  });
});

test.each([
  ["0", 3000, "kept", "0"],
  ["0", 4000, "taken", "1"],
  ["ble read error :GATE_MODE", 1000, "unknown", "1"],
])(
  "if GATE_MODE is %j %i ms after the app has set it to 1, the outcome is %j",
  async (mode, after, outcome, shown) => {
    const { board, settings } = await connect();
    let answer: Promise<string> | undefined;
    await act(async () => {
      answer = closeByItself(settings.current, true);
    });
    setTimeout(() => Object.assign(board.values, { GATE_MODE: mode }), after);
    await pass(5000);
    expect(await answer).toBe(outcome);
    expect(settings.current.shown("GATE_MODE")).toBe(shown);
  },
);
