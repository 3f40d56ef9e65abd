import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { HeatingRange } from "@/capabilities/scheduling";
import { getModeIcon, getModeLabel } from "@/config/products";
import { appIcons, PureIconRender, SvgDrawing } from "@/icons";
import { fontSizes, space, Text, useTheme } from "@/theme";
import { PressArea } from "@/ui";
import { capitalise } from "../capitalise";

interface LineContentProps {
  icon?: ReactNode;
  label?: string;
  value: string;
  onPress: () => void;
}

/** A row that shows a value. The user presses it to change the value. */
function LineContent({ icon, label, value, onPress }: LineContentProps) {
  const { theme } = useTheme();
  return (
    <PressArea onPress={onPress} style={styles.line}>
      <View style={styles.icon}>{icon}</View>
      {!!label && <Text style={[styles.label, { color: theme.neutral_dark }]}>{label}</Text>}
      <Text style={[styles.value, { color: theme["card--color--text"] }]}>{value}</Text>
    </PressArea>
  );
}

export interface RangeFieldsProps {
  range: HeatingRange;
  /** The family whose modes the range may have. */
  type: string;
  /** Asks the user for another start, end or mode. */
  onAsk: (part: "start" | "end" | "mode") => void;
}

/** Start, end and mode of a range. */
export function RangeFields({ range, type, onAsk }: RangeFieldsProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const color = theme["card--color--icon"];
  return (
    <>
      <LineContent
        icon={<SvgDrawing document={appIcons.clock} width={22} height={22} fill={color} />}
        label={capitalise(t("scenarios:SCHEDULE_START"))}
        value={range.start}
        onPress={() => onAsk("start")}
      />
      <LineContent
        label={capitalise(t("scenarios:SCHEDULE_END"))}
        value={range.end}
        onPress={() => onAsk("end")}
      />
      <LineContent
        icon={<PureIconRender img={getModeIcon(type, range.mode)} size={26} fill={color} />}
        value={t(getModeLabel(type, range.mode))}
        onPress={() => onAsk("mode")}
      />
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", minHeight: 44, gap: space.m },
  icon: { width: 26, alignItems: "center" },
  label: { width: 88, fontSize: fontSizes.text },
  value: { flex: 1, fontSize: fontSizes.label },
});
