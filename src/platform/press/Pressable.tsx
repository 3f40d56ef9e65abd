import type { ComponentProps } from "react";
import { Pressable as PhonePressable } from "react-native";
import { isMeant, type Purpose } from "./isMeant";

export interface PressableProps extends ComponentProps<typeof PhonePressable>, Purpose {}

type Handler = PressableProps["onPress"];

/**
 * Everything that can be pressed is built on this. It drops presses that were meant for something else, see `isMeant`.
 */
export function Pressable({ onPress, onPressIn, alwaysCounts, subject, ...props }: PressableProps) {
  const ifMeant = (handle: Handler): Handler =>
    handle && ((event) => isMeant(event, { alwaysCounts, subject }) && handle(event));
  return <PhonePressable {...props} onPress={ifMeant(onPress)} onPressIn={ifMeant(onPressIn)} />;
}
