import { type StyleProp, StyleSheet, TextInput, type TextStyle } from "react-native";
import Animated, { type SharedValue, useAnimatedProps } from "react-native-reanimated";
import { brandConfig, colors } from "@/theme";

/** Only the text of an input can change without being drawn anew. */
const AnimatedInput = Animated.createAnimatedComponent(TextInput);

interface LiveTextProps {
  text: SharedValue<string>;
  style?: StyleProp<TextStyle>;
}

/** A text that follows the finger while no component is drawn. Screen readers are told of it elsewhere. */
export function LiveText({ text, style }: LiveTextProps) {
  const content = useAnimatedProps(() => ({ text: text.value, defaultValue: text.value }));
  return (
    <AnimatedInput
      aria-hidden
      editable={false}
      focusable={false}
      animatedProps={content}
      style={[styles.text, style]}
    />
  );
}

const styles = StyleSheet.create({
  text: {
    width: "100%",
    padding: 0,
    textAlign: "center",
    fontFamily: brandConfig.fontName,
    color: colors.black,
    pointerEvents: "none",
  },
});
