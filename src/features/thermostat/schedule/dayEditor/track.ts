import { DAY_LENGTH, type Day, type DayRange, lengthOf, toTime } from "../../week/dayRanges";

/** A day in the editor. Its ranges lie end to end: each lasts until the next one starts, the last to the day's end. */
export interface Track {
  modes: readonly string[];
  /** Minutes since midnight. Not always whole, because ranges are split in the middle. */
  starts: readonly number[];
}

/** Closes the gaps between a stored day's ranges. */
export function layOut(day: Day): Track {
  let start = 0;
  const starts = day.map((range) => {
    const place = start;
    start += lengthOf(range);
    return place;
  });
  return { modes: day.map(({ mode }) => mode), starts };
}

export const endOf = (starts: readonly number[], index: number) => {
  "worklet";
  return starts[index + 1] ?? DAY_LENGTH;
};

/** Replaces a range by its two halves. */
export function split({ modes, starts }: Track, index: number): Track {
  const start = starts[index] ?? 0;
  const middle = start + (endOf(starts, index) - start) / 2;
  return {
    modes: [...modes.slice(0, index + 1), ...modes.slice(index)],
    starts: [...starts.slice(0, index + 1), middle, ...starts.slice(index + 1)],
  };
}

/** Removes a range. Its hours go to the range before it, or to the next one if it was the first. */
export function remove(track: Track, index: number): Track {
  if (track.modes.length < 2) return track;
  const isLeft = (_: unknown, at: number) => at !== index;
  const [, ...others] = track.starts.filter(isLeft);
  return { modes: track.modes.filter(isLeft), starts: [0, ...others] };
}

export const toDay = ({ modes, starts }: Track): DayRange[] =>
  modes.map((mode, at) => ({
    start: toTime(Math.round(starts[at] ?? 0)),
    end: toTime(Math.round(endOf(starts, at))),
    mode: mode.toUpperCase(),
  }));
