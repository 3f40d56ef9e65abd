import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Pressable, type PressableProps } from "@/platform/press";

interface PressAreaProps extends Omit<PressableProps, "style" | "children" | "hitSlop"> {
  /** How far the area reaches beyond what it shows, in px, so that a thumb can hit small icons. */
  reach?: number;
  /** Opacity while pressed. */
  pressedOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A pressable area that dims under the finger and may be larger than its drawing. */
export function PressArea({ reach = 0, pressedOpacity = 0.5, style, children, ...props }: PressAreaProps) {
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      hitSlop={reach}
      style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]}
    >
      {/* Browsers know no hit slop: there an unseen child takes the touches around the drawing. */}
      {reach > 0 && <View style={[styles.reach, { inset: -reach }]} />}
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  reach: { position: "absolute" },
});
