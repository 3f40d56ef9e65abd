import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { useAppSelector } from "@/store/hooks";
import { space, useTheme } from "@/theme";
import { P } from "@/ui";

const CARDS = ["first", "second", "third", "fourth"];

/** Stand in place of the cards until the cloud has told what the home holds. */
export function CardPlaceholders() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const isConnected = useAppSelector(({ network }) => network.isConnected !== false);
  const hasFailed = useAppSelector(({ app }) => app.refreshNeeded);
  const ground = { backgroundColor: theme.neutral_lighter };
  return (
    <View testID="placeholders" aria-busy>
      {(hasFailed || !isConnected) && (
        <P centered color={theme.onBody} style={styles.notice} role="status">
          {t(isConnected ? "SERVER_UNREACHABLE" : "NETWORK_IS_DECONNECTED")}
        </P>
      )}
      {CARDS.map((card) => (
        <View key={card} aria-hidden>
          <View style={[styles.title, ground]} />
          <View style={[styles.body, ground]} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { paddingHorizontal: space.xl, paddingBottom: space.l },
  // As large as the cards that take their place.
  title: { width: 140, height: 16, marginVertical: space.m, marginHorizontal: 18, borderRadius: 8 },
  body: { height: 150, marginHorizontal: 10, marginBottom: 10, borderRadius: 16 },
});
