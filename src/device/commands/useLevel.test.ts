import { act, renderHook } from "@testing-library/react-native";
import { levelOf } from "@/ui";
import { useLevel } from "./useLevel";

function holdLevel(reported: string, send: (level: number) => Promise<boolean>) {
  const { result, rerender } = renderHook((status: string) => useLevel(status, send), {
    initialProps: reported,
  });
  const shown = (status: string) => {
    rerender(status);
    return result.current.level;
  };
  return { level: () => result.current, shown };
}

test("reports move the thumb, but not under the finger", async () => {
  const sent: number[] = [];
  const { level, shown } = holdLevel("30", async (value) => Boolean(sent.push(value)));
  act(() => level().hold());
  act(() => level().slide(70));
  expect(shown("31")).toBe(70);
  await act(async () => level().release(70));
  expect(shown("31")).toBe(70);
  expect(shown("45")).toBe(45);
  expect(sent).toEqual([30, 70]);
});

test("a refused level goes back to the device's", async () => {
  const { level } = holdLevel("30", async () => false);
  await act(async () => level().release(70));
  expect(level().level).toBe(30);
});

test("the level of a slide's end waits for that of its start", async () => {
  const answers: (() => void)[] = [];
  const send = jest.fn(() => new Promise<boolean>((resolve) => answers.push(() => resolve(true))));
  const { level } = holdLevel("30", send);
  await act(async () => level().hold());
  await act(async () => void level().release(70));
  expect(send.mock.calls).toEqual([[30]]);
  await act(async () => answers[0]?.());
  expect(send.mock.calls).toEqual([[30], [70]]);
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
