import { StyleSheet, TextInput } from "react-native";
import Animated, { type SharedValue, useAnimatedProps, useAnimatedStyle } from "react-native-reanimated";
import { brandConfig } from "@/theme";
import { clockOf } from "./knobs";
import { KNOB } from "./Range";

/** Only the text of an input can change without being drawn anew. */
const LiveText = Animated.createAnimatedComponent(TextInput);

const WIDTH = 80;

interface PopLabelProps {
  starts: SharedValue<readonly number[]>;
  held: SharedValue<number>;
  scale: number;
}

/** The time over the knob that is being dragged. */
export function PopLabel({ starts, held, scale }: PopLabelProps) {
  const place = useAnimatedStyle(() => ({
    opacity: held.value < 0 ? 0 : 1,
    left: (starts.value[held.value] ?? 0) * scale + (KNOB - WIDTH) / 2,
  }));
  const content = useAnimatedProps(() => {
    const text = clockOf(starts.value[held.value] ?? 0);
    return { text, defaultValue: text };
  });
  return (
    <Animated.View aria-hidden style={[styles.label, place]}>
      <LiveText editable={false} focusable={false} animatedProps={content} style={styles.text} />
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
    backgroundColor: "white",
    boxShadow: "0 1px 6px #00000044",
    pointerEvents: "none",
  },
  text: {
    flex: 1,
    width: "100%",
    padding: 0,
    textAlign: "center",
    fontSize: 16,
    fontFamily: brandConfig.fontName,
    color: "black",
  },
});
