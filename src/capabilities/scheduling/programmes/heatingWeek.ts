import { format } from "date-fns/format";
import type { DayRange } from "@/config/products";
import { cloudNow } from "@/timing";
import { dayNumberOf, todayIndex } from "../days";

export type HeatingRange = DayRange;
/** Seven days, Monday first, each in the order of its hours. */
export type HeatingWeek = HeatingRange[][];
export type ReadonlyHeatingWeek = readonly (readonly Readonly<HeatingRange>[])[];

/** The action for each mode. An action that two modes share is read back as the first of them. */
export const mappedActions: Readonly<Record<string, string>> = {
  eco: "ECO",
  comfort: "COMFORT",
  "comfort-1": "COMFORT -1",
  "comfort-2": "COMFORT -2",
  "frost-free": "HORS-GEL",
  frost_free: "HORS-GEL",
  off: "OFF",
  on: "ON",
};

export const copyDay = (day: readonly Readonly<HeatingRange>[] = []): HeatingRange[] =>
  day.map((range) => ({ ...range }));
export const copyWeek = (week: ReadonlyHeatingWeek): HeatingWeek => week.map(copyDay);

export function minutesOf(time: string): number {
  const [hours = 0, minutes = 0] = time.split(":").map(Number);
  return hours * 60 + minutes;
}

export const durationOf = ({ start, end }: HeatingRange) => minutesOf(end) - minutesOf(start);

/** The share of the day that a range covers, as a whole percentage. */
export const rangeToPercent = (start: string, end: string) =>
  Math.floor((durationOf({ start, end, mode: "" }) * 100) / minutesOf("23:59"));

/** Returns the range that started last today, if any has. */
export function currentRange(week: ReadonlyHeatingWeek): Readonly<HeatingRange> | undefined {
  const now = format(cloudNow(), "HH:mm:ss.SSS");
  return week[todayIndex()]?.findLast(({ start }) => `${start}:00.000` < now);
}

export const currentMode = (week: ReadonlyHeatingWeek) => currentRange(week)?.mode;

export function getCurrentTimeProgramAction(week: ReadonlyHeatingWeek): string | undefined {
  const mode = currentMode(week);
  return mode === undefined ? undefined : mappedActions[mode];
}

interface RangeGroup {
  range: HeatingRange;
  /** Numbers of the days that have the range. */
  days: number[];
}

/** Returns a week's different ranges, in the order in which they first occur. Ranges with the same key count as one. */
export function groupRanges(week: ReadonlyHeatingWeek, keyOf: (range: HeatingRange) => string): RangeGroup[] {
  const groups = new Map<string, RangeGroup>();
  week.forEach((day, dayIndex) => {
    for (const range of day) {
      const group: RangeGroup = groups.get(keyOf(range)) ?? { range, days: [] };
      groups.set(keyOf(range), group);
      if (!group.days.includes(dayNumberOf(dayIndex))) group.days.push(dayNumberOf(dayIndex));
    }
  });
  return [...groups.values()];
}
