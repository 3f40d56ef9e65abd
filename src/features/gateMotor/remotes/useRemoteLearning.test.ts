import { act, renderHook } from "@testing-library/react-native";
import { fakeBoard } from "../testing/fakeBoard";
import { useRemoteLearning } from "./useRemoteLearning";

let mockIsFocused = true;
jest.mock("@react-navigation/native", () => ({ useIsFocused: () => mockIsFocused }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

jest.mock("@/device/useObject", () => ({ useObject: () => ({}) }));

async function startLearning(status = "on", list = "[]") {
  const board = fakeBoard({ BOARD_STATUS: status, REMOTE_LIST: list });
  const { result, rerender } = await renderHook(() => useRemoteLearning(1), { wrapper: board.wrapper });
  await act(() => result.current.start());
  const report = (values: Record<string, string>, polls = 1) =>
    act(async () => {
      Object.assign(board.values, values);
      await jest.advanceTimersByTimeAsync(500 * polls);
    });
  const look = async (isLooking: boolean) => {
    mockIsFocused = isLooking;
    await rerender(undefined);
  };
  return { board, result, report, look };
}

test.each([
  ["reports success", "learnt", { BOARD_STATUS: "remote_learn_ok" }],
  [
    "reports success, and its list can't be read",
    "learnt",
    { BOARD_STATUS: "remote_learn_ok" },
    "ble read error",
  ],
  ["reports failure", "failed", { BOARD_STATUS: "remote_learn_failed" }],
  [
    "stops listening with a new entry in its list",
    "learnt",
    { BOARD_STATUS: "on", REMOTE_LIST: '[{"id":1}]' },
  ],
  ["stops listening without a new entry in its list", "failed", { BOARD_STATUS: "on" }],
])("when the board %s, learning a remote control ends as %s", async (_, stage, end, list = "[]") => {
  const { board, result, report } = await startLearning("on", list);
  expect(board.log).toEqual(["REMOTE_ADD=1"]);
  await report({ BOARD_STATUS: "remote_learning" });
  expect(result.current.stage).toBe("learning");
  await report(end);
  expect(result.current.stage).toBe(stage);
});

test("a board may use words of its own while it listens, and fail before the app has seen it listen", async () => {
  // It still listens from an earlier time.
  const { result, report } = await startLearning("remote_waiting");
  for (const BOARD_STATUS of ["remote_waiting", "listening", "remote_learning", "remote_heard"]) {
    await report({ BOARD_STATUS }, 21);
    expect(result.current.stage).toBe("learning");
  }
  await report({ BOARD_STATUS: "on", REMOTE_LIST: '[{"id":1}]' });
  expect(result.current.stage).toBe("learnt");
  await act(() => result.current.start());
  await report({ BOARD_STATUS: "remote_learn_failed" });
  expect(result.current.stage).toBe("failed");
});

test("a result left over from the run before doesn't end the new one", async () => {
  const { result, report } = await startLearning("remote_learn_ok");
  await report({}, 3);
  await report({ BOARD_STATUS: "on" }, 3);
  expect(result.current.stage).toBe("starting");
  await report({ BOARD_STATUS: "remote_learning" });
  expect(result.current.stage).toBe("learning");
});

test("a board that is reached only after the user has left isn't told to listen", async () => {
  const board = fakeBoard({ BOARD_STATUS: "on", REMOTE_LIST: "[]" });
  const { result, unmount } = await renderHook(() => useRemoteLearning(1), { wrapper: board.wrapper });
  const { start } = result.current;
  let started: Promise<void> | undefined;
  await act(async () => {
    started = start();
    unmount();
  });
  await started;
  expect(board.log).toEqual([]);
});

test.each(["read", "write"] as const)(
  "the board is heard to listen although it doesn't answer one %s",
  async (call) => {
    const board = fakeBoard({ BOARD_STATUS: "on", REMOTE_LIST: "[]" });
    const answer = board.wizard[call] as () => Promise<string>;
    const lost = {
      read: async () => "ble read error :BOARD_STATUS",
      // The board has begun to listen all the same.
      async write() {
        board.values.BOARD_STATUS = "listening";
        throw new Error("No answer");
      },
    };
    let asked = 0;
    const setting = { read: "BOARD_STATUS", write: "REMOTE_ADD" }[call];
    Object.assign(board.wizard, {
      [call]: (...ask: Parameters<typeof answer>) => {
        if ((ask as string[])[0] === setting) asked += 1;
        return asked === 1 ? lost[call]() : answer(...ask);
      },
    });
    const { result } = await renderHook(() => useRemoteLearning(1), { wrapper: board.wrapper });
    await act(() => result.current.start());
    board.values.BOARD_STATUS = "listening";
    await act(() => jest.advanceTimersByTimeAsync(500));
    expect([result.current.stage, board.log]).toEqual(["learning", ["REMOTE_ADD=1"]]);
  },
);

test("a list of remote controls that can't be read doesn't count as a new remote control", async () => {
  const { board, result, report } = await startLearning();
  await report({ BOARD_STATUS: "remote_learning" });
  await report({ BOARD_STATUS: "on", REMOTE_LIST: "ble read error :REMOTE_LIST" });
  expect(result.current.stage).toBe("learning");
  await report({ REMOTE_LIST: "[]" });
  expect(result.current.stage).toBe("failed");
  expect(board.log).toEqual(["REMOTE_ADD=1"]);
});

test("the user is told when the board never begins to listen", async () => {
  const { result, report } = await startLearning();
  await report({}, 19);
  expect(result.current.stage).toBe("starting");
  await report({});
  expect(result.current.stage).toBe("failed");
});

test("the user is told when the board falls silent", async () => {
  const { board, result, report } = await startLearning();
  board.setInReach(false);
  await report({}, 8);
  expect(result.current.stage).toBe("silent");
});

test("the board still listens when the user comes back from a visitor's call", async () => {
  const { board, result, report, look } = await startLearning();
  await report({ BOARD_STATUS: "remote_learning" });
  await look(false);
  board.setInReach(false);
  await report({}, 20);
  board.setInReach(true);
  await look(true);
  await report({});
  expect(result.current.stage).toBe("learning");
});
