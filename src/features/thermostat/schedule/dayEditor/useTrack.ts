import { useState } from "react";
import { useSharedValue } from "react-native-reanimated";
import type { Day } from "../../week/dayRanges";
import { moveStart } from "./knobs";
import { layOut, remove, split, type Track, toDay } from "./track";

/** The day being edited. A drag moves `starts` without renders; `settled` follows when the finger is lifted. */
export function useTrack(day: Day) {
  const [{ modes, starts: settled }, setTrack] = useState(() => layOut(day));
  const starts = useSharedValue(settled);
  const [selected, setSelected] = useState(-1);

  const settle = (change: (track: Track) => Track = (track) => track) => {
    const track = change({ modes, starts: starts.value });
    if (track.starts !== starts.value) starts.value = track.starts;
    setTrack(track);
    return track;
  };
  return {
    modes,
    /** Where the ranges start, also while a finger drags a knob. */
    starts,
    /** Where the ranges started when the finger was last lifted. */
    settled,
    selected,
    select: setSelected,
    settle: () => void settle(),
    move: (index: number, by: number) =>
      settle((track) => ({
        ...track,
        starts: moveStart(track.starts, index, (track.starts[index] ?? 0) + by),
      })),
    setMode: (mode: string) =>
      settle((track) => ({ ...track, modes: track.modes.map((old, at) => (at === selected ? mode : old)) })),
    split: () => settle((track) => split(track, selected)),
    remove: () => {
      const track = settle((before) => remove(before, selected));
      setSelected(Math.min(selected, track.modes.length - 1));
    },
    /** Returns the day with all edits so far. */
    read: () => toDay({ modes, starts: starts.value }),
  };
}

export type EditedTrack = ReturnType<typeof useTrack>;
