import { act, renderHook } from "@testing-library/react-native";
import { levelOf } from "@/ui";
import { useLevel } from "./useLevel";

test("reports move the thumb, but not under the finger", async () => {
  const sent: number[] = [];
  const { result, rerender } = await renderHook(
    (status: string) => useLevel(status, (value) => sent.push(value)),
    {
      initialProps: "30",
    },
  );
  await act(async () => result.current.hold());
  await act(async () => result.current.slide(70));
  await rerender("31");
  expect(result.current.level).toBe(70);
  await act(async () => result.current.release(70));
  await rerender("45");
  expect(result.current.level).toBe(45);
  expect(sent).toEqual([30, 70]);
});

test.each([
  ["37.6", 38],
  ["0", 0],
  [0, 0],
  ["130", 100],
  ["", 50],
  [undefined, 50],
  ["NaN", 50],
])("a device that reports %p stands at %i", (status, level) => {
  expect(levelOf(status)).toBe(level);
});
