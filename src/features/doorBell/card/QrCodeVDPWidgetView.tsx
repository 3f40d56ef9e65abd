import { memo, startTransition, useEffect, useMemo, useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";
import { fontSizes, space, Text, useTheme } from "@/theme";
import { readBell } from "../bellData";
import { CallLine } from "./CallLine";
import { NoSubscription } from "./NoSubscription";

/**
 * How many calls are drawn at once: more than any screen shows. The others follow in growing steps, because after some
 * years there are thousands.
 */
const FIRST = 50;

/** How high a call's line is, with its gap. Lines to come are given their room, or the cards below would move away. */
const LINE_HEIGHT = 24 + space.s;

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
  const [drawn, setDrawn] = useState(FIRST);
  const toCome = Math.max(0, history.length - drawn);
  useEffect(() => {
    if (toCome > 0) startTransition(() => setDrawn(2 * drawn));
  }, [drawn, toCome]);
  if (disabled) return <NoSubscription itemId={itemId} />;
  return (
    <View
      style={[
        styles.panel,
        {
          backgroundColor: bgColor ?? theme.additional_1_lighter,
          paddingBottom: space.l + toCome * LINE_HEIGHT,
        },
      ]}
    >
      <Text style={[styles.title, { color: theme.onBody }]}>{t("LAST_CALLS")}</Text>
      {history.length === 0 && <Text style={[styles.none, { color: theme.onBody }]}>{t("NO_CALL")}</Text>}
      {history.slice(0, drawn).map(({ i, s, t: time, n }) => (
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
