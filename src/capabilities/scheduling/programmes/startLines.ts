import { type HeatingRange, rangeToPercent } from "./heatingWeek";

/**
 * Returns on which line below a row of bars each range's start is written, so that the starts of short ranges don't
 * overlap. `gap` is the room that a start needs, as a share of the row.
 */
export function startLines(ranges: readonly HeatingRange[], gap: number): number[] {
  const weights = ranges.map(({ start, end }) => rangeToPercent(start, end));
  const total = weights.reduce((sum, weight) => sum + weight, 0) || 1;
  const lastOf: number[] = [];
  let place = 0;
  return ranges.map((_, at) => {
    place += (weights[at - 1] ?? 0) / total;
    // The first range starts at midnight, which isn't written.
    if (at === 0) return 0;
    const free = lastOf.findIndex((last) => place - last >= gap);
    const line = free < 0 ? lastOf.length : free;
    lastOf[line] = place;
    return line;
  });
}
