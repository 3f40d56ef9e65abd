import { act, renderHook } from "@testing-library/react-native";
import { fakeBoard } from "../../testing/fakeBoard";
import { faultOf } from "./learningReport";
import { useAutoLearn } from "./useAutoLearn";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function startRun() {
  const board = fakeBoard({ BOARD_STATUS: "on", BOARD_ERROR: "0", HISTORY_ERRORS: "[]", GATE_TYPE: "0" });
  const ends = { onLearnt: jest.fn(), onFailed: jest.fn() };
  const { result, unmount } = await renderHook(() => useAutoLearn({ statuses: {}, ...ends }), {
    wrapper: board.wrapper,
  });
  await act(() => result.current.start());
  const report = (status: string) =>
    act(async () => {
      board.values.BOARD_STATUS = status;
      await jest.advanceTimersByTimeAsync(1000);
    });
  return { board, ends, result, report, unmount };
}

test("a run is followed by the board's status until it ends, once", async () => {
  const { board, ends, result, report } = await startRun();
  expect(board.log).toEqual(["AUTO_LEARNING=1"]);
  await report("autolearn_2/4");
  expect(result.current).toMatchObject({ phase: "2", motorCount: 2, isRunning: true });
  await report("autolearn_ok");
  await report("autolearn_ok");
  expect(ends.onLearnt).toHaveBeenCalledTimes(1);
});

test("a failure tells its cause and its phase, and the next run can start", async () => {
  const { board, ends, result, report } = await startRun();
  await report("autolearn_2/4");
  Object.assign(board.values, {
    BOARD_ERROR: "72",
    HISTORY_ERRORS: '[{"code":72},{"code":25}]',
    GATE_TYPE: "2",
  });
  await report("autolearn_failed");
  expect(ends.onFailed).toHaveBeenCalledWith({ errorId: 25, isSliding: true, alPhase: "2" });
  expect(result.current).toMatchObject({ phase: "0", isRunning: false });
});

test("the board learns on while the phone has lost it, and is found again", async () => {
  const { board, ends, result, report } = await startRun();
  await report("autolearn_1/4");
  board.setInReach(false);
  for (let polls = 0; polls < 4; polls += 1) await report("autolearn_2/4");
  expect(result.current).toMatchObject({ phase: "1", isSilent: true, isRunning: true });
  board.setInReach(true);
  await act(() => result.current.reconnect());
  await report("autolearn_3/4");
  expect(result.current).toMatchObject({ phase: "3", isSilent: false });
  await report("autolearn_ok");
  expect(ends.onLearnt).toHaveBeenCalled();
});

test("an end that the phone missed is read from the board's fault", async () => {
  const { board, ends, report } = await startRun();
  await report("autolearn_3/4");
  board.values.BOARD_ERROR = "70";
  for (let polls = 0; polls < 4; polls += 1) await report("on");
  expect(ends.onFailed).toHaveBeenCalledWith({ errorId: "70", isSliding: false, alPhase: "3" });
});

test("whoever has left hears nothing more", async () => {
  const { ends, report, unmount } = await startRun();
  await unmount();
  await report("autolearn_ok");
  expect(ends.onLearnt).not.toHaveBeenCalled();
});

test("a run that is stopped while the board is still being reached doesn't begin", async () => {
  const { board, result, report } = await startRun();
  await report("autolearn_ok");
  board.log.length = 0;
  await act(async () => {
    const started = result.current.start();
    await result.current.stop();
    await started;
  });
  expect(board.log).toEqual([]);
  expect(result.current.isRunning).toBe(false);
});

test.each([
  ["0", "[]", undefined],
  ["", "[]", undefined],
  ["21", "[]", "21"],
  ["72", '[{"code":72},{"code":44}]', 44],
  ["72", '[{"code":72}]', 72],
  ["72", "ble read error :HISTORY_ERRORS", 72],
])("board error %p with the history %p is fault %p", (error, history, fault) => {
  expect(faultOf(error, history)).toBe(fault);
});
