import { act, renderHook } from "@testing-library/react-native";
import { usePagerAutoRewind } from "./usePagerAutoRewind";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a step that the user has left goes back to its first page, unless the user returns at once", async () => {
  const listeners: Record<string, (event: { target: string }) => void> = {};
  const navigation = {
    addListener: (name: string, listener: (typeof listeners)[string]) => {
      listeners[name] = listener;
      return () => undefined;
    },
    getState: () => ({ index: 1, routes: [{ key: "test" }, { key: "learning" }] }),
  };
  const setPage = jest.fn();
  const pager = { current: { setPageWithoutAnimation: setPage } };
  await renderHook(() => usePagerAutoRewind(navigation as never, pager));
  const fire = (...events: string[]) =>
    act(() => {
      for (const name of events) listeners[name]?.({ target: "test" });
      jest.advanceTimersByTime(1000);
    });
  await fire("blur", "focus");
  expect(setPage).not.toHaveBeenCalled();
  await fire("blur");
  expect(setPage).toHaveBeenCalledWith(0);
});
