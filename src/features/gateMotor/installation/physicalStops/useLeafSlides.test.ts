/*
 * Checks that stopDuring holds its result back until the board has answered the stop, and gives it
 * out only if the stop was taken and no newer slide has begun. The board's stop is replaced by a
 * promise that the test settles itself, which lets it choose what happens in between.
 */
import { act, renderHook } from "@testing-library/react-native";
import { fakeBoard } from "../../testing/fakeBoard";
import { useLeafSlides } from "./useLeafSlides";

jest.mock("@react-navigation/native", () => ({ useIsFocused: () => true }));
jest.mock("@/platform/appPresence", () => ({
  appPresence: { current: () => "active", subscribe: () => () => undefined },
}));
jest.mock("@/store/hooks", () => ({ useAppSelector: () => false }));

/**
 * The index of "open_full" among the orders of useLeafSlides.
 */
const OPEN = 2;

test("the next page opens once the board has stopped the gate, unless the user moves the gate again", async () => {
  const board = fakeBoard({ BOARD_STATUS: "on" });
  const { result } = await renderHook(useLeafSlides, { wrapper: board.wrapper });
  await act(() => result.current.slide(OPEN, "MOTOR_1_DRIVE"));
  expect(result.current.isStopped).toBe(false);

  let answer: (isTaken: boolean) => void = () => undefined;
  // Each call overwrites `answer`, which therefore belongs to the newest stop.
  board.wizard.gate.stop = () =>
    new Promise((resolve) => {
      answer = resolve;
    });
  const goOn = async () => {
    const next = jest.fn();
    await act(async () => void result.current.stopDuring(Promise.resolve("next page")).then(next));
    expect(next).not.toHaveBeenCalled();
    return next;
  };
  for (const [isTaken, expected] of [
    [false, undefined],
    [true, "next page"],
  ] as const) {
    const next = await goOn();
    await act(async () => answer(isTaken));
    expect(next).toHaveBeenCalledWith(expected);
  }
  const next = await goOn();
  // The slide below sends a stop of its own, which replaces `answer`; without this copy the test
  // would settle the newer stop.
  const answerEarlierStop = answer;
  await act(async () => void result.current.slide(OPEN, "MOTOR_1_DRIVE"));
  await act(async () => answerEarlierStop(true));
  expect(next).toHaveBeenCalledWith(undefined);
  // The newer slide still waits for its stop, so the late answer to the earlier one must not
  // report the gate as stopped.
  expect(result.current.isStopped).toBe(false);
});
