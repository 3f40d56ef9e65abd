import { LinearGradient } from "expo-linear-gradient";
import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import { useTheme } from "@/theme";
import { claimTouch } from "./claimTouch";
import { clampLevel, type Level } from "./level";
import { levelKeys } from "./levelKeys";

const THUMB = 28;
/** What a finger can hit. */
const REACH = 44;

interface VSliderProps extends Level {
  height?: number;
  /** The highest level stands at the bottom. */
  reversed?: boolean;
  /** Track colours from top to bottom, in place of a track that is filled up to the thumb. */
  gradientTrack?: readonly [string, string, ...string[]];
  accessibilityLabel?: string;
}

/** An upright slider. Only its thumb takes the finger, so that a list can be scrolled over its track. */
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
  const toPosition = (value: number) => (reversed ? 100 - value : value);
  const held = useRef({ from: level, at: level });

  const drag = Gesture.Pan()
    .runOnJS(true)
    .manualActivation(true)
    .onTouchesDown((_, manager) => manager.activate())
    .onBegin(() => {
      held.current = { from: level, at: level };
      hold();
    })
    .onUpdate(({ translationY }) => {
      const position = toPosition(held.current.from) - (translationY / travel) * 100;
      const next = toPosition(clampLevel(position));
      if (next === held.current.at) return;
      held.current.at = next;
      slide(next);
    })
    .onFinalize(() => release(held.current.at));
  const keys = levelKeys((up) => release(toPosition(clampLevel(toPosition(level) + up))));

  const top = (1 - toPosition(level) / 100) * travel;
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
      <GestureDetector gesture={drag}>
        <View
          {...keys}
          accessibilityLabel={accessibilityLabel}
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={level}
          style={[styles.reach, { top: top - (REACH - THUMB) / 2 }]}
          onStartShouldSetResponder={claimTouch}
        >
          <View style={styles.thumb} />
        </View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { width: REACH, alignItems: "center" },
  track: {
    position: "absolute",
    top: THUMB / 2,
    bottom: THUMB / 2,
    width: 4,
    borderRadius: 2,
    overflow: "hidden",
  },
  gradient: { top: 4, bottom: 4, width: 12, borderRadius: 6 },
  filling: { position: "absolute", width: "100%" },
  reach: {
    position: "absolute",
    width: REACH,
    height: REACH,
    alignItems: "center",
    justifyContent: "center",
    cursor: "pointer",
  },
  thumb: {
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: "#FFFFFF",
    boxShadow: "0 1px 5px #00000055",
  },
});
