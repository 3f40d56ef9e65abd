import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, {
  type SharedValue,
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
} from "react-native-reanimated";
import Svg, { Circle, Path } from "react-native-svg";
import { colors } from "@/theme";
import { absoluteDuration, angleAt, arc, inSquare, PI, type Point, pointAt } from "./clockFace";

const TRACK = "#3A3D5C";

const STROKE = 50;
const KNOB = 40;

const LivePath = Animated.createAnimatedComponent(Path);

interface CircularSliderProps {
  /** The angles of the range's ends, which the finger changes. */
  start: SharedValue<number>;
  end: SharedValue<number>;
  size: number;
  color: string;
}

interface KnobProps {
  angle: SharedValue<number>;
  center: Point;
  radius: number;
}

function Knob({ angle, center, radius }: KnobProps) {
  const place = useAnimatedStyle(() => {
    const { x, y } = pointAt(angle.value, center, radius);
    return { left: x - KNOB / 2, top: y - KNOB / 2 };
  });
  return <Animated.View style={[styles.knob, place]} />;
}

/** A ring that stands for a day, with a range whose ends can be dragged around it. */
export function CircularSlider({ start, end, size, color }: CircularSliderProps) {
  const radius = (size - STROKE) / 2;
  const center = { x: size / 2, y: size / 2 };
  /** The knob that the finger holds: 0 for none, 1 for the start, 2 for the end. */
  const held = useSharedValue(0);
  const drag = Gesture.Pan()
    .manualActivation(true)
    .onTouchesDown(({ allTouches: [touch] }, gesture) => {
      const knobs = [start.value, end.value].map((angle) => pointAt(angle, center, radius));
      held.value = knobs.findIndex((knob) => touch !== undefined && inSquare(touch, knob)) + 1;
      if (held.value) gesture.activate();
      else gesture.fail();
    })
    .onUpdate((finger) => {
      const angle = held.value === 1 ? start : end;
      if (held.value) angle.value = angleAt(finger, center);
    });
  const range = useAnimatedProps(() => {
    const from = pointAt(start.value, center, radius);
    const isLarge = absoluteDuration(start.value, end.value) > PI;
    return { d: `M ${from.x} ${from.y} ${arc(pointAt(end.value, center, radius), radius, isLarge, true)}` };
  });
  return (
    <GestureDetector gesture={drag}>
      <View style={{ width: size, height: size }}>
        <Svg width={size} height={size}>
          <Circle cx={center.x} cy={center.y} r={radius} fill="none" stroke={TRACK} strokeWidth={STROKE} />
          <LivePath
            animatedProps={range}
            fill="none"
            stroke={color}
            strokeWidth={STROKE}
            strokeLinecap="round"
          />
        </Svg>
        <Knob angle={start} center={center} radius={radius} />
        <Knob angle={end} center={center} radius={radius} />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  knob: {
    position: "absolute",
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB / 2,
    backgroundColor: colors.mist,
    cursor: "pointer",
    pointerEvents: "none",
  },
});
