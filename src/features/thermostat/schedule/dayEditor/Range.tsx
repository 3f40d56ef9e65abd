/*
 * Provides the two moving parts of the day's track: a block that selects its range, and a knob
 * that drags the start of a range. During a drag the gesture callbacks write straight to the
 * shared `starts`, from which the animated styles of blocks and knobs are computed. When the
 * finger is lifted, `settle` carries the result into React state. A touch that hardly moves is
 * treated as a press on the range below the knob. Keys take another way, through `move`.
 */
import { StyleSheet } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { Pressable } from "@/platform/press";
import { colors } from "@/theme";
import { chosen } from "@/ui";
import { stepKeys } from "@/ui/controls/stepKeys";
import { DAY_LENGTH, toTime } from "../../week/dayRanges";
import { knobThatMoves, moveStart, QUARTER, rangeAt } from "./knobs";
import { endOf } from "./track";

/**
 * The diameter of a knob and the height of the track, in px. Blocks are shifted by half of it, so
 * that a knob's centre lies on the edge between two ranges.
 */
export const KNOB = 40;

interface PlacedProps {
  index: number;
  starts: SharedValue<readonly number[]>;
  /** Pixels per minute. */
  scale: number;
  accessibilityLabel: string;
}

interface BlockProps extends PlacedProps {
  color: string;
  isSelected: boolean;
  onSelect: (index: number) => void;
}

/** The hours of a range, which a touch selects. */
export function Block({ index, starts, scale, color, isSelected, onSelect, accessibilityLabel }: BlockProps) {
  const place = useAnimatedStyle(() => {
    // Removing a range shortens `starts` before React drops the last block. That block then starts
    // and ends at the day's end, which makes it 0 px wide.
    const start = starts.value[index] ?? DAY_LENGTH;
    return {
      left: KNOB / 2 + start * scale,
      width: Math.max(endOf(starts.value, index) - start, 0) * scale,
    };
  });
  return (
    <Animated.View style={[styles.block, { backgroundColor: color }, isSelected && styles.selected, place]}>
      <Pressable
        role="button"
        {...chosen(isSelected)}
        accessibilityLabel={accessibilityLabel}
        onPressIn={() => onSelect(index)}
        onPress={() => onSelect(index)}
        style={styles.touch}
      />
    </Animated.View>
  );
}

interface KnobProps extends PlacedProps {
  /** The knob under the finger, or -1. */
  held: SharedValue<number>;
  /** Where the range started when the finger was lifted. */
  settled: number;
  settle: () => void;
  move: (index: number, by: number) => void;
  onSelect: (index: number) => void;
  isOpaque?: boolean;
}

/** A finger that moves less than this, in px, selects the range below the knob, which the knob may hide. */
const LEAST_DRAG = 4;

/** The knob that moves the start of a range. */
export function Knob({
  index,
  starts,
  scale,
  held,
  settled,
  settle,
  move,
  onSelect,
  accessibilityLabel,
  isOpaque,
}: KnobProps) {
  const from = useSharedValue(0);
  // The pan is activated by the touch itself, without waiting for movement, so a plain press also
  // ends in `onFinalize`.
  const drag = Gesture.Pan()
    .maxPointers(1)
    .manualActivation(true)
    .onTouchesDown((_, gesture) => gesture.activate())
    .onBegin(() => {
      // Each update counts from this fixed origin. Adding to the snapped start instead would lose
      // the minutes that rounding cuts off.
      from.value = starts.value[index] ?? 0;
      held.value = index;
    })
    .onUpdate(({ translationX }) => {
      // Small movements are ignored just while the touched knob is at its origin. Once it has
      // moved, the finger can bring it back there.
      if (Math.abs(translationX) < LEAST_DRAG && starts.value[index] === from.value) return;
      // Knobs in one place are told apart by direction. In [0, 360, 360, 900], pulling knob 2 to
      // the left moves knob 1, since knob 2 can't pass it. The choice stays open until the held
      // knob leaves the origin.
      if (starts.value[held.value] === from.value)
        held.value = knobThatMoves(starts.value, index, translationX);
      // At 0.25 px per minute, 5 px to the right of 360 asks for 380, which becomes 375.
      starts.value = moveStart(starts.value, held.value, from.value + translationX / scale);
    })
    .onFinalize(({ x, translationX }) => {
      held.value = -1;
      scheduleOnRN(settle);
      if (Math.abs(translationX) >= LEAST_DRAG) return;
      // The added pixel makes up for rounding: a press in the knob's middle selects the range that starts there.
      const place = (starts.value[index] ?? 0) + (x + 1 - KNOB / 2) / scale;
      // With a knob at 360 and 0.25 px per minute, x = 10 gives 360 - 36 = 324, so the range
      // before the knob is selected. The middle, x = 20, gives 364 and selects the knob's own
      // range.
      scheduleOnRN(onSelect, rangeAt(starts.value, place));
    });
  // No half knob is added here, unlike in `Block`: the left edge lies half a knob before the
  // start, and so the centre lies on it.
  const place = useAnimatedStyle(() => ({ left: (starts.value[index] ?? DAY_LENGTH) * scale }));
  return (
    <GestureDetector gesture={drag}>
      <Animated.View
        {...stepKeys({ role: "slider", size: QUARTER, span: DAY_LENGTH, step: (by) => move(index, by) })}
        accessibilityLabel={accessibilityLabel}
        aria-valuemin={0}
        aria-valuemax={DAY_LENGTH}
        aria-valuenow={settled}
        aria-valuetext={toTime(Math.round(settled))}
        style={[styles.knob, isOpaque && styles.opaque, place]}
      />
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  block: { position: "absolute", height: KNOB, overflow: "hidden" },
  selected: { borderTopWidth: 2, borderBottomWidth: 2, borderColor: "yellow" },
  touch: { flex: 1 },
  knob: {
    position: "absolute",
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB / 2,
    backgroundColor: colors.mist,
    cursor: "pointer",
  },
  opaque: { backgroundColor: colors.white },
});
