import type { ComponentProps } from "react";
import { Pressable as PhonePressable } from "react-native";
import { isMeant } from "./isMeant";

export interface PressableProps extends ComponentProps<typeof PhonePressable> {
  /** Whatever was meant: on what stops a gate no press is lost. */
  alwaysCounts?: boolean;
}

/** All that can be pressed is one, so that a press counts for what lay under the finger. */
export function Pressable({ onPress, alwaysCounts, ...props }: PressableProps) {
  const label = props.accessibilityLabel ?? props["aria-label"];
  return (
    <PhonePressable
      {...props}
      onPress={onPress && ((event) => (isMeant(event, label) || alwaysCounts) && onPress(event))}
    />
  );
}
