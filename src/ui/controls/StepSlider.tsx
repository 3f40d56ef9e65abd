import { useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { colors } from "@/theme";
import { HSlider, type HSliderProps } from "./HSlider";

interface StepSliderProps extends Pick<HSliderProps, "labels"> {
  /** First argument of both callbacks. */
  id: string;
  /** What can be chosen, from left to right. */
  steps?: readonly number[];
  /** The thumb goes to the step nearest to the first known status; from then on only the user moves it. */
  status?: string | number;
  /** Told of the index of the step that the thumb reaches. */
  onChange?: (id: string, place: number) => void;
  /** Told of the value on which the thumb is let go. If it resolves to false, the thumb goes back to `status`. */
  onComplete?: (id: string, value: number) => unknown;
  accessibilityLabel?: string;
  /** What the values are told in. Without it, screen readers only say how far the thumb has come. */
  unit?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

const ones = [1, 1, 1, 1, 1];

function nearest(steps: readonly number[], value: number): number {
  const distances = steps.map((step) => Math.abs(step - value));
  return distances.indexOf(Math.min(...distances));
}

/** A slider that stops only on the values of a list. */
export function StepSlider({
  id,
  steps = ones,
  status,
  onChange,
  onComplete,
  labels,
  accessibilityLabel,
  unit,
  containerStyle,
}: StepSliderProps) {
  const known = status === undefined || status === "" ? -1 : nearest(steps, Number(status));
  const [place, setPlace] = useState(known);
  if (place === -1 && known !== -1) setPlace(known);

  const follow = (next: number) => {
    setPlace(next);
    onChange?.(id, next);
  };
  const complete = async (last: number) => {
    setPlace(last);
    const isTaken = await onComplete?.(id, steps[last] as number);
    // The user may have moved the thumb on meanwhile.
    if (isTaken === false) setPlace((now) => (now === last ? -1 : now));
  };
  return (
    <HSlider
      value={place}
      max={steps.length - 1}
      onChange={follow}
      onRelease={complete}
      filledColor={colors.indigo}
      trackColor={colors.lavender}
      labels={labels}
      accessibilityLabel={accessibilityLabel}
      aria-valuetext={unit && `${steps[place] ?? ""}${unit}`}
      testID={`step-slider-${id}`}
      style={containerStyle}
    />
  );
}
