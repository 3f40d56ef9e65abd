import { memo } from "react";
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import { fontSizes, Text, useTheme } from "@/theme";
import { claimTouch } from "../controls/claimTouch";
import { stepKeys } from "../controls/stepKeys";
import { useMouseWheel } from "./useMouseWheel";
import { useWheel } from "./useWheel";

const ROW = 30;

export interface WheelProps {
  labels: readonly string[];
  /** The row on which the wheel opens. When the caller changes it, the wheel turns there. */
  selectedIndex: number;
  onSelect: (index: number) => void;
  /** After the last row comes the first. */
  cyclic?: boolean;
  height?: number;
  color?: ColorValue;
  selectedColor?: ColorValue;
  accessibilityLabel?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

interface RowProps {
  label?: string;
  color: ColorValue;
  isSelected: boolean;
}

const Row = memo(function Row({ label, color, isSelected }: RowProps) {
  return (
    <Text numberOfLines={1} style={[styles.row, { color }, isSelected ? styles.selected : styles.other]}>
      {label}
    </Text>
  );
});

/** A wheel to choose one of many short labels. */
export function Wheel({
  labels,
  selectedIndex,
  onSelect,
  cyclic = false,
  height = 150,
  color,
  selectedColor,
  accessibilityLabel,
  testID,
  style,
}: WheelProps) {
  const { theme } = useTheme();
  const count = labels.length;
  const { drag, turned, shownIndex, turnBy } = useWheel({
    count,
    selectedIndex,
    isCyclic: cyclic,
    rowHeight: ROW,
    height,
    onSelect,
  });
  const view = useMouseWheel(turnBy);
  const rowColor = color ?? theme.body_color_text;

  // An endless wheel shows the rows of its other end above the first and below the last.
  const margin = cyclic ? Math.ceil(height / ROW / 2) + 1 : 0;
  const rows = Array.from({ length: count + 2 * margin }, (_, at) => (at - margin + margin * count) % count);
  return (
    <GestureDetector gesture={drag}>
      <View
        ref={view}
        {...stepKeys({ role: "spinbutton", size: 1, span: count, step: turnBy })}
        accessibilityLabel={accessibilityLabel}
        aria-valuemin={0}
        aria-valuemax={count - 1}
        aria-valuenow={shownIndex}
        aria-valuetext={labels[shownIndex]}
        testID={testID}
        onStartShouldSetResponder={claimTouch}
        style={[styles.wheel, { height }, style]}
      >
        <Animated.View aria-hidden style={[styles.rows, { top: (height - ROW) / 2 - margin * ROW }, turned]}>
          {rows.map((index, at) => (
            <Row
              // biome-ignore lint/suspicious/noArrayIndexKey: rows never change places, and labels may be equal.
              key={at}
              label={labels[index]}
              color={index === shownIndex ? (selectedColor ?? rowColor) : rowColor}
              isSelected={index === shownIndex}
            />
          ))}
        </Animated.View>
        <View style={[styles.middle, { top: (height - ROW) / 2, borderColor: theme.body_color_darker }]} />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  wheel: { flex: 1, overflow: "hidden", cursor: "pointer" },
  rows: { position: "absolute", left: 0, right: 0, pointerEvents: "none" },
  row: { height: ROW, lineHeight: ROW, fontSize: fontSizes.title, textAlign: "center" },
  selected: { fontWeight: "600" },
  other: { opacity: 0.66 },
  middle: {
    position: "absolute",
    left: 0,
    right: 0,
    height: ROW,
    borderTopWidth: 2,
    borderBottomWidth: 2,
    pointerEvents: "none",
  },
});
