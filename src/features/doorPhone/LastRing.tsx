import { format } from "date-fns/format";
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { dateLocale } from "@/i18n/dateLocale";
import { colors, fontSizes, Text } from "@/theme";
import { Button } from "@/ui";
import { Layer } from "./Layer";

interface LastRingProps {
  /** Milliseconds since the epoch. */
  time: number;
  onClose: () => void;
}

/** Tells of a ring whose notification was pressed too late. */
export function LastRing({ time, onClose }: LastRingProps) {
  const { t, i18n } = useTranslation();
  const locale = dateLocale(i18n.language);
  const phrase = `${format(time, "HH:mm:ss", { locale })}\n${format(time, "EEEE dd MMMM", { locale })}`;
  return (
    <Layer>
      <Text style={styles.text}>{t("doorkeeper:LAST_RING", { time: phrase })}</Text>
      <Button title={t("OK")} onPress={onClose} justWidth />
    </Layer>
  );
}

const styles = StyleSheet.create({
  text: { color: colors.white, fontSize: fontSizes.title, lineHeight: 28, textAlign: "center" },
});
