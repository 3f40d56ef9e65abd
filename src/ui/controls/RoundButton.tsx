import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Pressable } from "@/platform/press";
import { buildTestId } from "@/platform/testIds";
import { colors, useTheme } from "@/theme";
import { WidgetIconRoundWrapper } from "../iconButtons/WidgetIconRoundWrapper";

const ICON_SIZE = 48;

export interface RoundButtonProps {
  isOn: boolean;
  onPress: () => void;
  accessibilityLabel?: string;
  testId?: string;
}

interface FilledRoundButtonProps extends RoundButtonProps {
  role: "switch" | "button";
  /** Looks pressed also without a finger on it. */
  isPressed?: boolean;
  children: (icon: { size: number; color?: string }) => ReactNode;
}

/** A round button for a device's icon, ringed and coloured while the device is on. */
export function RoundButton({
  isOn,
  onPress,
  accessibilityLabel,
  testId,
  role,
  isPressed = false,
  children,
}: FilledRoundButtonProps) {
  const { theme } = useTheme();
  const color = isOn ? theme["widget--round--wrapper--color--border"] : theme["card--color--icon"];
  return (
    <WidgetIconRoundWrapper iconSize={ICON_SIZE} checkOn={isOn ? "on" : "off"}>
      <Pressable
        testID={buildTestId(testId).testID}
        accessibilityLabel={accessibilityLabel}
        role={role}
        aria-checked={role === "switch" ? isOn : undefined}
        onPress={onPress}
        style={({ pressed }) => [styles.button, (pressed || isPressed) && styles.pressed]}
      >
        {children({ size: ICON_SIZE, color })}
      </Pressable>
    </WidgetIconRoundWrapper>
  );
}

const styles = StyleSheet.create({
  button: {
    width: ICON_SIZE * 1.6,
    height: ICON_SIZE * 1.6,
    borderRadius: ICON_SIZE * 0.8,
    alignItems: "center",
    justifyContent: "center",
  },
  pressed: { backgroundColor: colors.greyLight },
});
