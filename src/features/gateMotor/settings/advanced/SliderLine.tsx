import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import { space, useTheme } from "@/theme";
import { SettingsLine, StepSlider } from "@/ui";

interface SliderLineProps extends Omit<ComponentProps<typeof StepSlider>, "accessibilityLabel"> {
  title: string;
  description: string;
}

/** A row whose value is chosen on a slider under its text. */
export function SliderLine({ title, description, ...slider }: SliderLineProps) {
  const { theme } = useTheme();
  return (
    <View style={[styles.line, { borderBottomColor: theme.neutral_light }]}>
      <SettingsLine title={title} subTitle={description} noBottomLine />
      <StepSlider {...slider} accessibilityLabel={title} />
    </View>
  );
}

const styles = StyleSheet.create({ line: { paddingBottom: space.m, borderBottomWidth: 1 } });
