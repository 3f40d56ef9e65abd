import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { useTheme } from "@/theme";
import type { Level } from "./level";
import { REACH, SliderThumb, THUMB } from "./SliderThumb";
import { useThumbDrag } from "./useThumbDrag";

const LEVELS = { min: 0, max: 100, step: 1 };

interface VSliderProps extends Level {
  height?: number;
  /** The highest level stands at the bottom. */
  reversed?: boolean;
  /** Track colours from top to bottom, in place of a track that is filled up to the thumb. */
  gradientTrack?: readonly [string, string, ...string[]];
  accessibilityLabel?: string;
}

/** A vertical slider. In a list, only a finger that rests on its thumb moves it: any other scrolls the list. */
export function VSlider({
  level,
  hold,
  slide,
  release,
  height = 150,
  reversed = false,
  gradientTrack,
  accessibilityLabel,
}: VSliderProps) {
  const { theme } = useTheme();
  const travel = height - THUMB;
  const thumb = useThumbDrag({
    value: level,
    range: LEVELS,
    axis: "y",
    reversed,
    travel,
    hold,
    slide,
    release,
  });

  const top = ((reversed ? level : 100 - level) / 100) * travel;
  // The level grows from its zero end: up for a light, down for a curtain.
  const filled = reversed ? { top: 0, height: top } : { top, bottom: 0 };
  return (
    <View style={[styles.slider, { height }]}>
      {gradientTrack ? (
        <LinearGradient colors={gradientTrack} style={[styles.track, styles.gradient]} />
      ) : (
        <View style={[styles.track, { backgroundColor: theme["card--color--disabled"] }]}>
          <View style={[styles.filling, filled, { backgroundColor: theme["card--color--icon"] }]} />
        </View>
      )}
      <SliderThumb
        {...thumb}
        value={level}
        range={LEVELS}
        accessibilityLabel={accessibilityLabel}
        style={{ top: top - (REACH - THUMB) / 2 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { width: REACH, alignItems: "center" },
  track: {
    position: "absolute",
    top: THUMB / 2,
    bottom: THUMB / 2,
    width: 2,
    borderRadius: 1,
    overflow: "hidden",
  },
  gradient: { top: 10, bottom: 5, width: 10, borderRadius: 5 },
  filling: { position: "absolute", width: "100%" },
});
