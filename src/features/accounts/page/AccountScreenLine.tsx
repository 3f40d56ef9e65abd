import { useTheme } from "@/theme";
import { MultiPurposeLine, type MultiPurposeLineProps } from "@/ui";

/** A line of the account's inner pages. */
export function AccountScreenLine<Id, Value, LongPressData>(
  props: MultiPurposeLineProps<Id, Value, LongPressData>,
) {
  const { theme } = useTheme();
  return <MultiPurposeLine bottomLineColor={theme.neutral_light} {...props} />;
}
