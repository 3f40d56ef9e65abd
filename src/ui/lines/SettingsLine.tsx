import { colors, useTheme } from "@/theme";
import { MultiPurposeLine, type MultiPurposeLineProps } from "./MultiPurposeLine";

/** The list row of pages that hold a device's settings. */
export function SettingsLine<Id, Value>(line: MultiPurposeLineProps<Id, Value>) {
  const { theme } = useTheme();
  return (
    <MultiPurposeLine
      color={colors.black}
      bottomLineColor={theme.neutral_light}
      switchActiveColor={theme.greenValid}
      subtitleStyle={{ color: theme.neutral_dark }}
      {...line}
    />
  );
}
