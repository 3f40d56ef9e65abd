import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { calendarPhrase } from "@/i18n/calendarPhrase";
import { Text, useTheme } from "@/theme";

interface MessageBlockProps {
  m?: string;
  /** When, in milliseconds. */
  t: number;
  n?: string;
}

/** One dated message. */
export function MessageBlock({ m, t: time, n }: MessageBlockProps) {
  const { t, i18n } = useTranslation();
  const { theme } = useTheme();
  return (
    <View style={[styles.block, { borderBottomColor: theme.neutral_light }]}>
      {m && <Text style={styles.message}>{m}</Text>}
      <Text style={[styles.time, { color: theme.neutral_dark }]}>{calendarPhrase(time, i18n.language)}</Text>
      <Text style={styles.name}>{n ?? t("qrbasic:CONTACT_UNKNOWN")}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 4, paddingVertical: 16, borderBottomWidth: 1 },
  message: { fontSize: 14, fontWeight: "bold", color: "black" },
  time: { fontSize: 14, lineHeight: 20 },
  name: { fontSize: 16, lineHeight: 22, color: "black" },
});
