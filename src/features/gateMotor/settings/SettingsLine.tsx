import { useTheme } from "@/theme";
import { MultiPurposeLine, type MultiPurposeLineProps } from "@/ui";

/** The list row as all of a gate's settings show it. */
export function SettingsLine<Id, Value>(line: MultiPurposeLineProps<Id, Value>) {
  const { theme } = useTheme();
  return (
    <MultiPurposeLine
      color="black"
      bottomLineColor={theme.neutral_light}
      switchActiveColor={theme.greenValid}
      subtitleStyle={{ color: theme.neutral_dark }}
      {...line}
    />
  );
}
