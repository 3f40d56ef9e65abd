import { act, renderHook } from "@testing-library/react-native";
import { useSettled } from "./useSettled";

test("what appears by itself can be pressed after 0.5 s, or after 1.2 s if it has replaced something else", async () => {
  jest.useFakeTimers();
  const page = await renderHook((what?: string) => useSettled(what, 1200), { initialProps: undefined });
  const settlesAfter = async (what: string | undefined) => {
    await page.rerender(what);
    let time = 0;
    for (; !page.result.current; time += 100) await act(() => jest.advanceTimersByTimeAsync(100));
    return time;
  };
  const times = [];
  for (const what of ["first", "second", undefined, "third"]) times.push(await settlesAfter(what));
  expect(times).toEqual([500, 1200, 1200, 500]);

  // The fifth comes soon after the fourth has gone, when a finger may still be on its way to the fourth.
  await page.rerender("fourth");
  await page.rerender(undefined);
  expect(await settlesAfter("fifth")).toBe(1200);
});
