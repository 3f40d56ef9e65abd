import { DAY_LENGTH } from "../../week/dayRanges";

/** How knobs move. The functions are worklets, because gestures call them. */

/** Minutes. */
export const QUARTER = 15;
/**
 * A place this close before a quarter of an hour, in minutes, counts as that quarter. Converting pixels isn't exact.
 */
const TOLERANCE = 0.001;

/** Moves the start of a range to the last quarter of an hour before `wished`, and never past its neighbours. */
export function moveStart(starts: readonly number[], index: number, wished: number): number[] {
  "worklet";
  const lowest = starts[index - 1] ?? 0;
  const highest = starts[index + 1] ?? DAY_LENGTH;
  const quarter = Math.floor((wished + TOLERANCE) / QUARTER) * QUARTER;
  const next = [...starts];
  next[index] = Math.min(Math.max(quarter, lowest), highest);
  return next;
}

/** Returns which of several knobs at the same place can move the way that the finger goes. */
export function knobThatMoves(starts: readonly number[], touched: number, way: number): number {
  "worklet";
  let index = touched;
  while (way < 0 && index > 1 && starts[index - 1] === starts[touched]) index -= 1;
  while (way > 0 && index < starts.length - 1 && starts[index + 1] === starts[touched]) index += 1;
  return index;
}

/** Returns the range at a place, which may lie a little before or after the day. */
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
