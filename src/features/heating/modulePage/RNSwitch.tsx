import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from "react-native-reanimated";
import { Pressable } from "@/platform/press";
import { colors } from "@/theme";

const TRAVEL = 21;
const spring = { mass: 1, damping: 15, stiffness: 120 };

interface RNSwitchProps {
  value: boolean;
  /** Called with the state that the user asks for. The switch itself waits for `value` to change. */
  handleOnPress: (value: boolean) => void;
  activeTrackColor?: string;
  inActiveTrackColor?: string;
  thumbColor?: string;
  accessibilityLabel?: string;
}

export function RNSwitch({
  value,
  handleOnPress,
  activeTrackColor = colors.blue,
  inActiveTrackColor = "#F2F5F7",
  thumbColor = colors.white,
  accessibilityLabel,
}: RNSwitchProps) {
  const offset = useSharedValue(0);
  useEffect(() => {
    offset.value = withSpring(value ? TRAVEL : 0, spring);
  }, [value, offset]);

  const track = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(offset.value, [0, TRAVEL + 1], [inActiveTrackColor, activeTrackColor]),
  }));
  const thumb = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));

  return (
    <Pressable
      onPress={() => handleOnPress(!value)}
      hitSlop={8}
      role="switch"
      aria-checked={value}
      accessibilityLabel={accessibilityLabel}
    >
      <Animated.View style={[styles.track, track]}>
        <Animated.View style={[styles.thumb, { backgroundColor: thumbColor }, thumb]} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  track: { width: 50, padding: 2, borderRadius: 36.5 },
  thumb: {
    width: 24,
    height: 24,
    borderRadius: 24,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.23,
    shadowRadius: 2.62,
    elevation: 4,
  },
});
