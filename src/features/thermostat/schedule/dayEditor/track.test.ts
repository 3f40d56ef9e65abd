import { clockOf, knobThatMoves, moveStart, rangeAt } from "./knobs";
import { layOut, remove, split, type Track, toDay } from "./track";

const day = [
  { start: "00:00", end: "06:00", mode: "A" },
  { start: "06:00", end: "08:00", mode: "B" },
  { start: "08:00", end: "24:00", mode: "C" },
];
const track = layOut(day);
const write = (edited: Track) =>
  toDay(edited)
    .map(({ start, end, mode }) => `${start}-${end} ${mode}`)
    .join(", ");

test.each([
  ["saved as it came", track, "00:00-06:00 A, 06:00-08:00 B, 08:00-24:00 C"],
  ["without its first range", remove(track, 0), "00:00-08:00 B, 08:00-24:00 C"],
  ["without its second", remove(track, 1), "00:00-08:00 A, 08:00-24:00 C"],
  ["without its last", remove(track, 2), "00:00-06:00 A, 06:00-24:00 B"],
  [
    "with its only range removed",
    remove(layOut([{ start: "00:00", end: "24:00", mode: "eco" }]), 0),
    "00:00-24:00 ECO",
  ],
  ["with a range split", split(track, 1), "00:00-06:00 A, 06:00-07:00 B, 07:00-08:00 B, 08:00-24:00 C"],
  [
    "with a quarter split",
    split({ modes: ["A", "B"], starts: [0, 15] }, 0),
    "00:00-00:08 A, 00:08-00:15 A, 00:15-24:00 B",
  ],
])("a day %s", (_, edited, expected) => expect(write(edited)).toBe(expected));

test.each([
  [1, 375, 375],
  [1, 374.9999, 375],
  [1, 374.9, 360],
  [1, -20, 0],
  [1, 700, 480],
  [2, 100, 360],
  [2, 2000, 1440],
])("knob %i goes for %d to %d", (index, wished, place) => {
  expect(moveStart([0, 360, 480], index, wished)[index]).toBe(place);
});

test("knobs that lie on each other can all be moved away again", () => {
  const starts = [0, 1440, 1440, 1440];
  expect(knobThatMoves(starts, 3, -1)).toBe(1);
  expect(knobThatMoves([0, 0, 0, 900], 1, 1)).toBe(2);
  expect(knobThatMoves([0, 0, 0, 900], 2, 1)).toBe(2);
});

test("a press selects the range that lies there, not one without length, but for the day's ends", () => {
  const starts = [0, 0, 360, 390, 390, 1440];
  expect([-5, 0, 375, 390, 1445].map((place) => rangeAt(starts, place))).toEqual([0, 1, 2, 4, 5]);
});

test.each([
  [367.5, "06 : 07"],
  [420, "07 : 00"],
  [1440, "24 : 00"],
])("minute %d reads %s", (minute, text) => expect(clockOf(minute)).toBe(text));
