import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { calendarPhrase } from "@/i18n/calendarPhrase";
import { colors, fontSizes, space, Text, useTheme } from "@/theme";

interface MessageBlockProps {
  m?: string;
  /** In ms since 1970. */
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
  block: { gap: space.xs, paddingVertical: space.l, borderBottomWidth: 1 },
  message: { fontSize: fontSizes.text, fontWeight: "bold", color: colors.black },
  time: { fontSize: fontSizes.text, lineHeight: 20 },
  name: { fontSize: fontSizes.label, lineHeight: 22, color: colors.black },
});
