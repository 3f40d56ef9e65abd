import { minutesOf } from "@/capabilities/scheduling";
import type { DayRange } from "@/config/products";

export type { DayRange };
export { minutesOf };

/** The ranges of one day, in the order of their hours. */
export type Day = readonly Readonly<DayRange>[];

/** Minutes. */
export const DAY_LENGTH = 24 * 60;

const DAY_START = "06:00";
const DAY_END = "22:00";

export const toTime = (minutes: number): string =>
  [Math.floor(minutes / 60), minutes % 60].map((part) => String(part).padStart(2, "0")).join(":");

export const lengthOf = ({ start, end }: Pick<DayRange, "start" | "end">) =>
  minutesOf(end) - minutesOf(start);

const byStart = (a: DayRange, b: DayRange) => minutesOf(a.start) - minutesOf(b.start);

/** Returns the parts of `range` that lie outside the hours of `taken`. */
function partsOutside(range: DayRange, taken: DayRange): DayRange[] {
  const [start, end] = [minutesOf(range.start), minutesOf(range.end)];
  const [takenFrom, takenTo] = [minutesOf(taken.start), minutesOf(taken.end)];
  if (end <= takenFrom || start >= takenTo) return [range];
  return [
    ...(start < takenFrom ? [{ ...range, end: taken.start }] : []),
    ...(end > takenTo ? [{ ...range, start: taken.end }] : []),
  ];
}

/** Puts a range into a day, in place of what was planned for its hours. Neighbours with the same mode aren't merged. */
export function insertRange(day: Day, range: DayRange): DayRange[] {
  return [...day.flatMap((other) => partsOutside(other, range)), range]
    .sort(byStart)
    .map(({ start, end, mode }) => ({ start: toTime(minutesOf(start)), end: toTime(minutesOf(end)), mode }));
}

/** Removes a range: its hours go to the one before, or to the one after if the one before has the same mode. */
export function removeRange(day: Day, { start, end, mode }: DayRange): Day {
  const at = day.findIndex((range) => range.start === start && range.end === end);
  if (at < 0) return day;
  const [before, after] = [day[at - 1], day[at + 1]];
  if (before && before.mode !== mode) return insertRange(day, { ...before, end });
  return after ? insertRange(day, { ...after, start }) : day;
}

/** A day in one mode between two nights. */
export const createDay = (dayMode = "ECO", nightMode = "NIGHT"): DayRange[] => [
  { start: "00:00", end: DAY_START, mode: nightMode },
  { start: DAY_START, end: DAY_END, mode: dayMode },
  { start: DAY_END, end: "24:00", mode: nightMode },
];

/** Fills the hours between the given ranges. Where two of them overlap, the later one in the list counts. */
export const completeDay = (ranges: Day, dayMode?: string, nightMode?: string): DayRange[] =>
  ranges.reduce<DayRange[]>(insertRange, createDay(dayMode, nightMode));
