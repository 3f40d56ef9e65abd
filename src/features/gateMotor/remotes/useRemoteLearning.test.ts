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
  ["tells of it", { BOARD_STATUS: "remote_learn_ok" }, "learnt"],
  ["tells of it and never of its list", { BOARD_STATUS: "remote_learn_ok" }, "learnt", "ble read error"],
  ["was told too late", { BOARD_STATUS: "remote_learn_failed" }, "failed"],
  ["has one more in its list", { BOARD_STATUS: "on", REMOTE_LIST: '[{"id":1}]' }, "learnt"],
  ["has none more in its list", { BOARD_STATUS: "on" }, "failed"],
])("when the board %s, the remote control is known or not", async (_, end, stage, list = "[]") => {
  const { board, result, report } = await startLearning("on", list);
  expect(board.log).toEqual(["REMOTE_ADD=1"]);
  await report({ BOARD_STATUS: "remote_learning" });
  expect(result.current.stage).toBe("learning");
  await report(end);
  expect(result.current.stage).toBe(stage);
});

test("the end of the one before comes in between", async () => {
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

test("a list that can't be read is no new remote control", async () => {
  const { board, result, report } = await startLearning();
  await report({ BOARD_STATUS: "remote_learning" });
  await report({ BOARD_STATUS: "on", REMOTE_LIST: "ble read error :REMOTE_LIST" });
  expect(result.current.stage).toBe("learning");
  await report({ REMOTE_LIST: "[]" });
  expect(result.current.stage).toBe("failed");
  expect(board.log).toEqual(["REMOTE_ADD=1"]);
});

test("a board that never begins to listen is told", async () => {
  const { result, report } = await startLearning();
  await report({}, 19);
  expect(result.current.stage).toBe("starting");
  await report({});
  expect(result.current.stage).toBe("failed");
});

test("a board that falls silent is told", async () => {
  const { board, result, report } = await startLearning();
  board.setInReach(false);
  await report({}, 8);
  expect(result.current.stage).toBe("silent");
});

test("whoever comes back from a visitor finds the board still listening", async () => {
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
