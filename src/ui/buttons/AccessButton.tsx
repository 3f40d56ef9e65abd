import type { ReactNode } from "react";
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { Pressable } from "@/platform/press";
import type { TestIdProps } from "@/platform/testIds";
import { colors, space, Text, useTheme } from "@/theme";

interface AccessButtonProps {
  title: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Colour of border and title. */
  specialColor?: ColorValue;
  icon?: ReactNode;
  isCentered?: boolean;
  /** Side padding of a centred button. */
  hPadding?: number;
  /** Space left and right of the button. */
  horizontalPadding?: number;
  buttonStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  testAppium?: TestIdProps;
}

/** An outlined button with a title in capitals, for coloured backgrounds. */
export function AccessButton({
  title,
  onPress,
  disabled = false,
  specialColor,
  icon,
  isCentered,
  hPadding = 25,
  horizontalPadding,
  buttonStyle,
  titleStyle,
  testAppium,
}: AccessButtonProps) {
  const { theme } = useTheme();
  const mainColor = specialColor || theme["screen--color--text"] || "yellow";
  const disabledColor = theme["card--color--disabled"] || colors.grey;

  const colorWhile = (pressed: boolean) => {
    if (pressed) return colors.red;
    return disabled ? disabledColor : mainColor;
  };

  const button = (
    <Pressable
      accessibilityRole="button"
      testID={testAppium?.testID}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={({ pressed }) => [
        styles.box,
        isCentered && [styles.centered, { paddingHorizontal: hPadding }],
        { borderColor: colorWhile(pressed) },
        buttonStyle,
        pressed && styles.pressed,
      ]}
    >
      {({ pressed }) => (
        <>
          {icon && <View style={styles.icon}>{icon}</View>}
          <Text
            style={[
              styles.title,
              isCentered && styles.centeredTitle,
              { color: colorWhile(pressed) },
              titleStyle,
              pressed && styles.pressedTitle,
            ]}
          >
            {title}
          </Text>
        </>
      )}
    </Pressable>
  );

  return horizontalPadding ? <View style={{ paddingHorizontal: horizontalPadding }}>{button}</View> : button;
}

const styles = StyleSheet.create({
  box: {
    minHeight: 44,
    paddingVertical: space.s,
    paddingHorizontal: space.m,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "transparent",
    borderWidth: 2,
    borderRadius: 16,
  },
  centered: { alignSelf: "center" },
  pressed: { backgroundColor: colors.white, borderColor: colors.red },
  icon: { width: 16, height: 16, marginRight: space.s },
  title: { minHeight: 16, fontWeight: "600", textTransform: "uppercase", flexShrink: 1 },
  centeredTitle: { textAlign: "center" },
  pressedTitle: { color: colors.red },
});
