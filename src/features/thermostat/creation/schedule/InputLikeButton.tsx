/*
 * Shows a value in the frame of a text field, but takes presses instead of typing. The wrapper
 * draws frame and label, and the press area around it reports the press.
 */
import { StyleSheet } from "react-native";
import { colors, fontSizes, space, Text } from "@/theme";
import { InputWrapper, PressArea } from "@/ui";

const FRAME_COLOR = "#BBB";

interface InputLikeButtonProps {
  placeholder: string;
  /**
   * An empty text means that nothing is chosen: the frame is then drawn as not focused, and the
   * accessibility label is the placeholder alone.
   */
  value: string;
  onPress: () => void;
}

/** Looks like a text field, but a press opens the sheet in which its value is chosen. */
export function InputLikeButton({ placeholder, value, onPress }: InputLikeButtonProps) {
  return (
    <PressArea onPress={onPress} accessibilityLabel={`${value} ${placeholder}`.trim()}>
      <InputWrapper
        placeholder={placeholder}
        value={value}
        isFocused={value !== ""}
        borderColor={FRAME_COLOR}
        labelColor={colors.black}
      >
        <Text style={styles.value}>{value}</Text>
      </InputWrapper>
    </PressArea>
  );
}

/**
 * The minimum height keeps the field as tall as one line even while its value is empty.
 */
const styles = StyleSheet.create({
  value: {
    minHeight: 48,
    paddingHorizontal: space.l,
    fontSize: fontSizes.label,
    lineHeight: 48,
    color: colors.black,
  },
});
