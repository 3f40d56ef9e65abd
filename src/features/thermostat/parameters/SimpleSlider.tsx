import { useState } from "react";
import type { StatusDictionary } from "@/records/types";
import { colors } from "@/theme";
import { HSlider, type HSliderProps } from "@/ui";

interface SimpleSliderProps extends Pick<HSliderProps, "min" | "max" | "labels" | "accessibilityLabel"> {
  /** Handed to both callbacks. */
  id: string;
  /** Where the thumb starts. Later values don't move it. */
  status?: StatusDictionary[string];
  onChange?: (id: string, value: number) => void;
  onComplete?: (id: string, value: number) => void;
}

/** A slider for all values between its ends. */
export function SimpleSlider({ id, status, onChange, onComplete, ...slider }: SimpleSliderProps) {
  const [value, setValue] = useState(Number(status) || 0);
  return (
    <HSlider
      {...slider}
      value={value}
      step={0}
      onChange={(next) => {
        setValue(next);
        onChange?.(id, next);
      }}
      onRelease={(last) => onComplete?.(id, last)}
      filledColor={colors.indigo}
      trackColor={colors.lavender}
      testID={`slider-${id}`}
    />
  );
}
