import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { calendarPhrase } from "@/i18n/calendarPhrase";
import { pictograms } from "@/icons";
import type { NotificationEntry } from "@/records/types";
import { colors, fontSizes, space, Text, useTheme } from "@/theme";

/** One line of the history: what happened to which device, and what to do about it. */
export function NotificationItem({ data }: { data: NotificationEntry }) {
  const { i18n } = useTranslation();
  const { theme } = useTheme();
  return (
    <View style={[styles.row, { borderBottomColor: theme.neutral_light }]}>
      <View style={[styles.badge, { backgroundColor: theme.primary_1_medium }]}>
        <pictograms.danger size={24} color={colors.white} />
      </View>
      <View style={styles.texts}>
        {!!data.title && <Text style={styles.title}>{data.title}</Text>}
        <Text style={styles.text}>{data.message}</Text>
        {data.advice ? (
          <View
            style={[
              styles.advice,
              { backgroundColor: theme.primary_1_lighter, borderColor: theme.primary_1_light },
            ]}
          >
            <Text style={styles.text}>{data.advice}</Text>
          </View>
        ) : null}
        <Text style={[styles.time, { color: theme.neutral_dark }]}>
          {calendarPhrase(data.time, i18n.language)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: space.l, padding: space.l, borderBottomWidth: 1 },
  badge: { width: 40, height: 40, borderRadius: 20, alignItems: "center", justifyContent: "center" },
  texts: { flex: 1, gap: space.xs },
  title: { fontSize: fontSizes.label, lineHeight: 22, fontWeight: "bold" },
  text: { fontSize: fontSizes.text, lineHeight: 20 },
  advice: { marginVertical: space.xs, padding: space.m, borderWidth: 1, borderRadius: 8 },
  time: { fontSize: fontSizes.small, lineHeight: 16 },
});
