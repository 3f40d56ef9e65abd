import { act, renderHook } from "@testing-library/react-native";
import { usePagerAutoRewind } from "./usePagerAutoRewind";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a step's pages begin anew after the user has gone on, unless the user is back at once", async () => {
  const listeners: Record<string, (event: { target: string }) => void> = {};
  const navigation = {
    addListener: (name: string, listener: (typeof listeners)[string]) => {
      listeners[name] = listener;
      return () => undefined;
    },
    getState: () => ({ index: 1, routes: [{ key: "test" }, { key: "learning" }] }),
  };
  const setPage = jest.fn();
  const pager = { current: { setPage } };
  await renderHook(() => usePagerAutoRewind(navigation as never, pager));
  const pass = (...events: string[]) =>
    act(() => {
      for (const name of events) listeners[name]?.({ target: "test" });
      jest.advanceTimersByTime(1000);
    });
  await pass("blur", "focus");
  expect(setPage).not.toHaveBeenCalled();
  await pass("blur");
  expect(setPage).toHaveBeenCalledWith(0);
});
