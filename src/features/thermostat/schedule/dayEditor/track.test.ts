/*
 * Checks the arithmetic of the day editor without drawing anything. Edits are applied to a laid
 * out track and compared as the text of the day that would be saved, while the rules for knobs,
 * presses and the label are called directly with lists of starts in minutes.
 */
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

// The range of 15 minutes is split at 7.5. Both the end of the first half and the start of the
// second are rounded to 00:08, so no gap appears between them.
test.each([
  ["without a change", "00:00-06:00 A, 06:00-08:00 B, 08:00-24:00 C", track],
  ["without its first range", "00:00-08:00 B, 08:00-24:00 C", remove(track, 0)],
  ["without its second range", "00:00-08:00 A, 08:00-24:00 C", remove(track, 1)],
  ["without its last range", "00:00-06:00 A, 06:00-24:00 B", remove(track, 2)],
  [
    "whose only range is removed",
    "00:00-24:00 ECO",
    remove(layOut([{ start: "00:00", end: "24:00", mode: "eco" }]), 0),
  ],
  [
    "whose second range is split",
    "00:00-06:00 A, 06:00-07:00 B, 07:00-08:00 B, 08:00-24:00 C",
    split(track, 1),
  ],
  [
    "whose range of 15 minutes is split",
    "00:00-00:08 A, 00:08-00:15 A, 00:15-24:00 B",
    split({ modes: ["A", "B"], starts: [0, 15] }, 0),
  ],
])("a day %s is saved as %s", (_, expected, edited) => expect(write(edited)).toBe(expected));

// Minute 374.9999 is within the tolerance of 0.001 and counts as 375, but 374.9 falls back to 360.
// Minute 700 is stopped by the next knob at 480.
test.each([
  [1, 375, 375],
  [1, 374.9999, 375],
  [1, 374.9, 360],
  [1, -20, 0],
  [1, 700, 480],
  [2, 100, 360],
  [2, 2000, 1440],
])("knob %i, dragged to minute %d, stops at minute %d", (index, wished, place) => {
  expect(moveStart([0, 360, 480], index, wished)[index]).toBe(place);
});

// From knob 3 the search to the left passes knob 2 and stops at 1, because range 0 has no knob.
test("if several knobs lie in one place, the finger moves the one that has room in its direction", () => {
  const starts = [0, 1440, 1440, 1440];
  expect(knobThatMoves(starts, 3, -1)).toBe(1);
  expect(knobThatMoves([0, 0, 0, 900], 1, 1)).toBe(2);
  expect(knobThatMoves([0, 0, 0, 900], 2, 1)).toBe(2);
});

// The last start at or before the place wins, so at 0 the empty range 0 gives way to range 1, and
// at 390 range 3 gives way to 4.
test("a press selects the range under the finger, and an empty range only beyond the day's ends", () => {
  const starts = [0, 0, 360, 390, 390, 1440];
  expect([-5, 0, 375, 390, 1445].map((place) => rangeAt(starts, place))).toEqual([0, 1, 2, 4, 5]);
});

// The label drops half a minute, whereas a saved time is rounded: 367.5 is 06 : 07 here.
test.each([
  [367.5, "06 : 07"],
  [420, "07 : 00"],
  [1440, "24 : 00"],
])("minute %d is written %s", (minute, text) => expect(clockOf(minute)).toBe(text));
