import { act, renderHook } from "@testing-library/react-native";
import { useWheel } from "./useWheel";

test.each([
  { finger: "flicks down below the middle", way: [120, 140], speed: 600, row: 9 },
  { finger: "flicks up above the middle", way: [30, 10], speed: -600, row: 15 },
  { finger: "presses two rows below the middle", way: [135], speed: 0, row: 14 },
  { finger: "presses there and trembles", way: [135, 140], speed: 600, row: 14 },
  { finger: "leads the wheel on and flicks it back", way: [135, 60, 135], speed: 600, row: 9 },
])("a finger that $finger turns the wheel from row 12 to $row", async ({ way, speed, row }) => {
  const onSelect = jest.fn();
  const look = { count: 24, selectedIndex: 12, isCyclic: false, rowHeight: 30, height: 150 };
  const { result } = renderHook(() => useWheel({ ...look, onSelect }));
  const { handlers } = result.current.drag;
  // Android counts `translationY` from the first report on, and a quick finger is reported only once.
  const at = (y: number) => ({ y, absoluteY: 300 + y, translationY: 0, velocityY: speed }) as never;
  await act(async () => {
    handlers.onBegin?.(at(way[0] as number));
    for (const y of way.slice(1)) handlers.onUpdate?.(at(y));
    handlers.onFinalize?.(at(way.at(-1) as number), true);
  });
  expect(onSelect.mock.calls).toEqual([[row]]);
});
