import { useEffect, useEffectEvent, useRef } from "react";
import { Image, StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { hsvColorWheel } from "@/icons";
import { colors } from "@/theme";
import { claimTouch } from "@/ui";
import { angleOfHue, angleOfPoint, colorOfHue, hueAtAngle, hueOfColor } from "./hues";

const SIZE = 200;
const CURSOR = 30;
/** Radius of the circle on which the cursor moves, in px. */
const ORBIT = 0.66 * (SIZE / 2);

interface CircularPickerProps {
  /** The light's colour. "-" is none. */
  initialColor?: string;
  /** Colour of the preset that was chosen last. */
  luminoPleasure?: string;
  /** Called with the picked colour when the cursor is let go. If it resolves to `false`, the cursor goes back. */
  callback: (color: string) => unknown;
}

/** A wheel of hues with a cursor to drag around it. The cursor also follows colours that are chosen elsewhere. */
export function CircularPicker({ initialColor = colors.red, luminoPleasure, callback }: CircularPickerProps) {
  const angle = useSharedValue(angleOfHue(hueOfColor(initialColor)));
  const start = useSharedValue(0);
  const followed = useRef({ initialColor, luminoPleasure });
  /** The preset that the cursor is moving to. Until it arrives, the light's reports don't move it. */
  const destination = useRef<string>(undefined);

  const arrive = () => {
    destination.current = undefined;
  };
  const moveTo = (color: string) => {
    const target = angleOfHue(Math.round(hueOfColor(color)));
    angle.value = withTiming(target, { duration: 500, easing: Easing.inOut(Easing.ease) }, () => {
      scheduleOnRN(arrive);
    });
  };
  const follow = useEffectEvent(() => {
    const before = followed.current;
    followed.current = { initialColor, luminoPleasure };
    if (luminoPleasure && luminoPleasure !== before.luminoPleasure) {
      destination.current = luminoPleasure;
      moveTo(luminoPleasure);
    } else if (initialColor !== before.initialColor && initialColor !== "-" && !destination.current) {
      moveTo(initialColor);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of the two colours may move the cursor.
  useEffect(() => follow(), [initialColor, luminoPleasure]);

  const report = async (color: string) => {
    if ((await callback(color)) === false) moveTo(initialColor);
  };
  const drag = Gesture.Pan()
    .manualActivation(true)
    .onTouchesDown((_, manager) => manager.activate())
    .onBegin(() => {
      cancelAnimation(angle);
      start.value = angle.value;
    })
    .onUpdate(({ translationX, translationY }) => {
      angle.value = angleOfPoint(
        ORBIT * Math.cos(start.value) + translationX,
        ORBIT * Math.sin(start.value) + translationY,
      );
    })
    .onFinalize(() => scheduleOnRN(report, colorOfHue(Math.round(hueAtAngle(angle.value)))));

  const cursor = useAnimatedStyle(() => ({
    backgroundColor: colorOfHue(hueAtAngle(angle.value)),
    transform: [{ translateX: ORBIT * Math.cos(angle.value) }, { translateY: ORBIT * Math.sin(angle.value) }],
  }));
  return (
    <View style={styles.wheel}>
      <Image source={hsvColorWheel} style={styles.hues} resizeMode="contain" />
      <GestureDetector gesture={drag}>
        <Animated.View style={[styles.cursor, cursor]} onStartShouldSetResponder={claimTouch} />
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { width: SIZE, height: SIZE, alignItems: "center", justifyContent: "center" },
  hues: { ...StyleSheet.absoluteFill, width: SIZE, height: SIZE },
  cursor: {
    width: CURSOR,
    height: CURSOR,
    borderRadius: CURSOR / 2,
    borderWidth: 2,
    borderColor: colors.black,
    cursor: "pointer",
  },
});
