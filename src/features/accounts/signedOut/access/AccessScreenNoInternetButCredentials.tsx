import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Illustration } from "@/icons";
import { colors, fontSizes, space, useTheme } from "@/theme";
import { H1, P } from "@/ui";

/** Covers the welcome screen for a user whose credentials are stored: the home opens once there is a network. */
export function AccessScreenNoInternetButCredentials() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { top } = useSafeAreaInsets();
  return (
    <View
      testID="offline-panel"
      style={[StyleSheet.absoluteFill, { backgroundColor: theme.primary_2_darker, paddingTop: top + 64 }]}
    >
      <View style={[styles.sheet, { backgroundColor: theme["body-with-cards"] }]}>
        <View style={styles.card}>
          <Illustration name="offline" />
        </View>
        <H1 color={theme.onBody} centered>
          {t("account:NO_CONNECTION_TITLE")}
        </H1>
        <P color={theme.onBody} centered style={styles.body}>
          {t("account:NO_CONNECTION_BODY")}
        </P>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, padding: space.xl, gap: space.l, borderTopLeftRadius: 32, borderTopRightRadius: 32 },
  card: {
    // With `width`, phones would narrow a card whose height is limited.
    minWidth: "100%",
    aspectRatio: 4 / 3,
    maxHeight: "55%",
    padding: space.xl,
    borderRadius: 24,
    backgroundColor: colors.white,
  },
  body: { fontSize: fontSizes.label, lineHeight: 24 },
});
