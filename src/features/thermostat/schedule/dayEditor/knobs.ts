import { DAY_LENGTH } from "../../week/dayRanges";

/** How knobs move. All of it runs while the finger does, so in worklets. */

/** Minutes. */
export const QUARTER = 15;
/** Pixels come as fractions: a place that lies this close before a quarter, in minutes, is that quarter. */
const TOLERANCE = 0.001;

/** Where the start of a range goes that is wished to a place: to a quarter of an hour, and never past its neighbours. */
export function moveStart(starts: readonly number[], index: number, wished: number): number[] {
  "worklet";
  const lowest = starts[index - 1] ?? 0;
  const highest = starts[index + 1] ?? DAY_LENGTH;
  const quarter = Math.floor((wished + TOLERANCE) / QUARTER) * QUARTER;
  const next = [...starts];
  next[index] = Math.min(Math.max(quarter, lowest), highest);
  return next;
}

/** Of knobs that lie on each other the finger takes the one that can go its way. */
export function knobThatMoves(starts: readonly number[], touched: number, way: number): number {
  "worklet";
  let index = touched;
  while (way < 0 && index > 1 && starts[index - 1] === starts[touched]) index -= 1;
  while (way > 0 && index < starts.length - 1 && starts[index + 1] === starts[touched]) index += 1;
  return index;
}

/** The range that lies at a place, which may be a little before the day or after it. */
export function rangeAt(starts: readonly number[], place: number): number {
  "worklet";
  return Math.max(starts.filter((start) => start <= place).length - 1, 0);
}

/** Whole minutes as the label writes them: "06 : 15". */
export function clockOf(minutes: number): string {
  "worklet";
  const whole = Math.floor(minutes + TOLERANCE);
  const twoDigits = (part: number) => String(part).padStart(2, "0");
  return `${twoDigits(Math.floor(whole / 60))} : ${twoDigits(whole % 60)}`;
}
