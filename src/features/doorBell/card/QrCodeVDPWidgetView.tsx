import { memo, useMemo } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";
import { fontSizes, space, Text, useTheme } from "@/theme";
import { readBell } from "../bellData";
import { CallLine } from "./CallLine";
import { NoSubscription } from "./NoSubscription";

interface QrCodeVDPWidgetViewProps {
  itemId: RecordId;
  bgColor?: string;
}

/** The calls at a door bell, the latest first. */
export const QrCodeVDPWidgetView = memo(function QrCodeVDPWidgetView({
  itemId,
  bgColor,
}: QrCodeVDPWidgetViewProps) {
  const { t } = useTranslation("qrbasic");
  const { theme } = useTheme();
  const record = useAppSelector((state) => getObjectById(state, itemId));
  const { disabled, history } = useMemo(() => readBell(record), [record]);
  if (disabled) return <NoSubscription itemId={itemId} />;
  return (
    <View style={[styles.panel, { backgroundColor: bgColor ?? theme.additional_1_lighter }]}>
      <Text style={[styles.title, { color: theme.onBody }]}>{t("LAST_CALLS")}</Text>
      {history.length === 0 && <Text style={[styles.none, { color: theme.onBody }]}>{t("NO_CALL")}</Text>}
      {history.map(({ i, s, t: time, n }) => (
        <CallLine key={`${time} ${i}`} s={s} t={time} name={n} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { gap: space.s, padding: space.l, borderRadius: 16 },
  title: { fontSize: fontSizes.label, lineHeight: 22, fontWeight: "bold" },
  none: { fontSize: fontSizes.text, lineHeight: 20 },
});
