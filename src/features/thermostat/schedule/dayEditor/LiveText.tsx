import { type StyleProp, StyleSheet, TextInput, type TextStyle } from "react-native";
import Animated, { type SharedValue, useAnimatedProps } from "react-native-reanimated";
import { brandConfig, colors } from "@/theme";

/** Only an input's text can change without a new render. */
const AnimatedInput = Animated.createAnimatedComponent(TextInput);

interface LiveTextProps {
  text: SharedValue<string>;
  style?: StyleProp<TextStyle>;
}

/** A text that changes with the finger, without renders. Screen readers skip it. */
export function LiveText({ text, style }: LiveTextProps) {
  const content = useAnimatedProps(() => ({ text: text.value, defaultValue: text.value }));
  return (
    <AnimatedInput
      aria-hidden
      editable={false}
      focusable={false}
      allowFontScaling={false}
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
