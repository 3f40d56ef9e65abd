import type { HeatingRange } from "./heatingWeek";

/** The ranges of a day in order. Times are compared as texts: "24:00" comes after "23:59". */
type Day = readonly Readonly<HeatingRange>[];

const START_OF_DAY = "00:00";
const END_OF_DAY = "23:59";

const later = (a: string, b: string) => (a > b ? a : b);

/** Fills the gaps between the ranges with the default mode. */
function fillWithDefault(day: Day, defaultMode: string): HeatingRange[] {
  const filled: HeatingRange[] = [];
  let covered = START_OF_DAY;
  for (const range of day) {
    if (range.start === range.end) continue;
    if (range.start > covered) filled.push({ start: covered, end: range.start, mode: defaultMode });
    filled.push({ ...range });
    covered = range.end;
  }
  if (covered < END_OF_DAY) filled.push({ start: covered, end: END_OF_DAY, mode: defaultMode });
  return filled;
}

/** Drops empty ranges, and joins neighbours that have the same mode. */
function joinSameSiblingsModes(day: Day): HeatingRange[] {
  const joined: HeatingRange[] = [];
  for (const range of day) {
    const last = joined.at(-1);
    if (range.start === range.end) continue;
    if (last?.mode === range.mode) last.end = range.end;
    else joined.push({ ...range });
  }
  return joined;
}

const tidy = (day: Day, defaultMode: string) => joinSameSiblingsModes(fillWithDefault(day, defaultMode));

/**
 * Returns whether a range stands for new hours of the day's first range: it has the same mode, and ends before the
 * second range starts. `updateRanges` removes any other range before it gets new hours, but never the first.
 */
function retimesFirst(day: Day, { start, end, mode }: HeatingRange): boolean {
  const [first, second] = day;
  return first?.mode === mode && (!second || (start < second.start && end <= second.start));
}

function insertSingleRange(day: Day, range: HeatingRange): HeatingRange[] {
  const { start, end } = range;
  const [first, ...others] = day;
  if (first && retimesFirst(day, range)) {
    return [{ ...first, start, end: start === START_OF_DAY ? end : later(first.end, end) }, ...others];
  }
  const before = day.filter((other) => other.start <= start);
  const after = day.filter((other) => other.end > end);
  return [
    // The previous range now ends where the new one starts, even if a range that was moved used to lie between them.
    ...before.map((other, at) => (at === before.length - 1 ? { ...other, end: start } : other)),
    range,
    ...after.map((other) => ({ ...other, start: later(other.start, end) })),
  ];
}

/**
 * Puts a range into a day. A range that would end before it starts runs to the end of the day. `retimed`: the range's
 * old index, if its hours were changed.
 */
export function updateRanges(
  day: Day,
  { start, end, mode }: HeatingRange,
  defaultMode: string,
  retimed = 0,
): HeatingRange[] {
  const effectiveEnd = end === START_OF_DAY || end < start ? END_OF_DAY : end;
  const others = day.filter((_, at) => at === 0 || at !== retimed);
  const changed = insertSingleRange(others, { start, end: effectiveEnd, mode });
  return tidy(changed, defaultMode);
}

/** The range's hours go back to the default mode. */
export const deleteRange = (day: Day, index: number, defaultMode: string) =>
  tidy(
    day.map((range, at) => (at === index ? { ...range, mode: defaultMode } : range)),
    defaultMode,
  );

/** Adds a range. If it runs past midnight, the hours after midnight are put at the start of the same day. */
export function confirmNewRange(day: Day, range: HeatingRange, defaultMode: string): HeatingRange[] {
  const runsPastMidnight = range.end < range.start && range.end !== START_OF_DAY;
  const begun = runsPastMidnight ? updateRanges(day, { ...range, start: START_OF_DAY }, defaultMode) : day;
  return updateRanges(begun, range, defaultMode);
}
