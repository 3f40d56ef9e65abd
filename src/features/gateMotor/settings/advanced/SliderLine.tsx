import { StyleSheet, View } from "react-native";
import type { MotorSetting } from "@/capabilities/boards/pages";
import { space, useTheme } from "@/theme";
import { SettingsLine, StepSlider } from "@/ui";
import { type SettingOfBoard, UnreadLine } from "./UnreadLine";

interface SliderLineProps extends SettingOfBoard {
  /** Shown instead of the board's value. */
  chosen?: number;
  /** If it resolves to false, the slider goes back to the board's value. */
  onComplete: (setting: MotorSetting, value: number) => unknown;
}

/** A row whose value is chosen on a slider under its text. */
export function SliderLine({ chosen, onComplete, ...line }: SliderLineProps) {
  const { theme } = useTheme();
  const { board, setting, ...texts } = line;
  const value = chosen ?? board.told(setting);
  if (value === undefined) return <UnreadLine {...line} />;
  return (
    <View style={[styles.line, { borderBottomColor: theme.neutral_light }]}>
      <SettingsLine {...texts} noBottomLine />
      <StepSlider
        id={setting}
        steps={board.choicesOf(setting)}
        status={value}
        onComplete={(_, value) => onComplete(setting, value)}
        accessibilityLabel={texts.title}
      />
    </View>
  );
}

const styles = StyleSheet.create({ line: { paddingBottom: space.m, borderBottomWidth: 1 } });
