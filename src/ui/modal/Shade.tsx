import { useEffect } from "react";
import { type ColorValue, StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useIsHeld } from "../page/Hold";
import { urgent } from "./urgent";

/**
 * Darkens what lies below, as softly as behind a sheet. For the next of several rings it is dark from the start. The
 * layer around it has to take the touches: iPhones give none to what is still clear.
 */
export function Shade({ color }: { color: ColorValue }) {
  const depth = useSharedValue(useIsHeld(urgent) ? 1 : 0);
  const look = useAnimatedStyle(() => ({ opacity: depth.value }));
  useEffect(() => {
    depth.value = withTiming(1, { duration: 150 });
  }, [depth]);
  return <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: color }, look]} />;
}
