import type { ComponentProps } from "react";
import { Pressable as PhonePressable } from "react-native";
import { isMeant } from "./isMeant";

export interface PressableProps extends ComponentProps<typeof PhonePressable> {
  /** Whatever was meant: on what stops a gate no press is lost. */
  alwaysCounts?: boolean;
  /** What it acts on, where its text doesn't say so: the bin of the chosen row, once another one is chosen. */
  subject?: string;
}

type Handler = PressableProps["onPress"];

/** All that can be pressed is one, so that a press counts for what lay under the finger. */
export function Pressable({ onPress, onPressIn, alwaysCounts, subject, ...props }: PressableProps) {
  const ifMeant = (handle: Handler): Handler =>
    handle && ((event) => (isMeant(event, subject) || alwaysCounts) && handle(event));
  return <PhonePressable {...props} onPress={ifMeant(onPress)} onPressIn={ifMeant(onPressIn)} />;
}
