import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/platform/press";
import { useUser } from "@/shell/UserContext";
import { useStopAssistance } from "@/shell/useStopAssistance";
import { space, Text, useTheme } from "@/theme";
import { P } from "@/ui";

/** Reminds the user that the customer service has access to the account. */
export function ClientServiceNotice() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { assInProgress } = useUser();
  const stopAssistance = useStopAssistance();
  if (!assInProgress) return null;
  return (
    <View style={[styles.card, { backgroundColor: theme.warning_lighter }]}>
      <P style={styles.text}>{t("account:ALLOWED_ACCESS_NOTICE")}</P>
      <Pressable role="button" onPress={stopAssistance} style={styles.stop}>
        <Text style={styles.stopText}>{t("account:STOP")}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    borderRadius: 16,
    paddingLeft: space.l,
    marginBottom: space.s,
  },
  text: { flex: 1, paddingVertical: space.m },
  stop: { minHeight: 48, paddingHorizontal: space.l, justifyContent: "center" },
  stopText: { fontWeight: "bold", textTransform: "uppercase" },
});
