/*
 * Shows the time of the dragged knob above it and is transparent while `held` is negative.
 * Position and text are both derived from shared values, so they keep up with the finger without
 * React renders.
 */
import { StyleSheet } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle, useDerivedValue } from "react-native-reanimated";
import { colors, fontSizes } from "@/theme";
import { clockOf } from "./knobs";
import { LiveText } from "./LiveText";
import { KNOB } from "./Range";

const WIDTH = 80;

interface PopLabelProps {
  starts: SharedValue<readonly number[]>;
  held: SharedValue<number>;
  scale: number;
}

/** The time over the knob that is being dragged. */
export function PopLabel({ starts, held, scale }: PopLabelProps) {
  // The label is 80 px wide and a knob 40, so it moves (40 - 80) / 2 = -20 px to stand centred.
  // With `held` at -1 no start is found, and the 0 keeps the calculation valid while nothing
  // shows.
  const place = useAnimatedStyle(() => ({
    opacity: held.value < 0 ? 0 : 1,
    left: (starts.value[held.value] ?? 0) * scale + (KNOB - WIDTH) / 2,
  }));
  const time = useDerivedValue(() => clockOf(starts.value[held.value] ?? 0));
  return (
    <Animated.View aria-hidden style={[styles.label, place]}>
      <LiveText text={time} style={styles.text} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  label: {
    position: "absolute",
    top: -48,
    width: WIDTH,
    height: 40,
    borderRadius: 12,
    backgroundColor: colors.white,
    boxShadow: "0 1px 6px #00000044",
    pointerEvents: "none",
  },
  text: {
    flex: 1,
    fontSize: fontSizes.label,
  },
});
