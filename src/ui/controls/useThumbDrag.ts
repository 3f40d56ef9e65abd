import { useRef } from "react";
import { stepKeys } from "./stepKeys";
import { useRestedPan } from "./useRestedPan";

export interface SliderRange {
  min: number;
  max: number;
  /** The distance from one possible value to the next; 0 allows all values between the ends. */
  step: number;
}

interface ThumbDragOptions {
  value: number;
  range: SliderRange;
  axis: "x" | "y";
  /** The highest value stands at the left or at the bottom. */
  reversed?: boolean;
  /** How far the thumb can go, in px. */
  travel: number;
  /** Called when a finger takes the thumb. */
  hold?: (value: number) => void;
  slide?: (value: number) => void;
  /** Called with the chosen value, or without one if the thumb was only touched. */
  release: (value?: number) => void;
}

export function snap(value: number, { min, max, step }: SliderRange): number {
  const stopped = step ? min + Math.round((value - min) / step) * step : value;
  return Math.min(Math.max(stopped, min), max);
}

/** Lets fingers, keyboards and screen readers move a slider's thumb. */
export function useThumbDrag({
  value,
  range,
  axis,
  reversed,
  travel,
  hold,
  slide,
  release,
}: ThumbDragOptions) {
  const held = useRef({ from: value, at: value, hasMoved: false });
  const span = range.max - range.min;
  const forwards = reversed ? -1 : 1;

  const drag = useRestedPan({
    axis,
    hold() {
      held.current = { from: value, at: value, hasMoved: false };
      hold?.(value);
    },
    move({ x, y }) {
      const { from, at, hasMoved } = held.current;
      const by = (forwards * (axis === "x" ? x : -y) * span) / travel;
      const next = snap(from + by, range);
      // Pushing the thumb against its end counts as a move, too: other devices of a group may have another value.
      if (hasMoved ? next === at : Math.abs(by) < range.step / 2) return;
      held.current = { from, at: next, hasMoved: true };
      slide?.(next);
    },
    release: () => release(held.current.hasMoved ? held.current.at : undefined),
  });

  const keys = stepKeys({
    role: "slider",
    size: Math.max(range.step, span / 10),
    span,
    step: (by) => release(snap(value + forwards * by, range)),
  });
  return { drag, keys };
}
