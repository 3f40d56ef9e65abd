import type { HeatingRange } from "./heatingWeek";
import { startLines } from "./startLines";

const day = (...starts: string[]): HeatingRange[] =>
  starts.map((start, at) => ({ start, end: starts[at + 1] ?? "24:00", mode: "on" }));

test.each([
  [
    ["00:00", "06:00", "09:00", "22:00"],
    [0, 0, 0, 0],
  ],
  [
    ["00:00", "12:00", "13:00", "14:00", "15:00", "22:00"],
    [0, 0, 1, 0, 1, 0],
  ],
  [
    ["00:00", "12:00", "12:10", "12:20", "18:00"],
    [0, 0, 1, 2, 0],
  ],
  [["00:00"], [0]],
])("the start times %j are written on the lines %j, where none overlap", (starts, lines) => {
  expect(startLines(day(...starts), 0.08)).toEqual(lines);
});
