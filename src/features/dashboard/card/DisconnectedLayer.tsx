import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Text, useTheme } from "@/theme";

/** Veils a card's body, and says why below the widget. */
export function DisconnectedLayer({ text }: { text: string }) {
  const { theme } = useTheme();
  const veil = theme["card--color--deactivated-overlay"] ?? "#FF000088";
  return (
    <>
      <View style={[styles.veil, { backgroundColor: veil }]} />
      <Text style={[styles.text, { color: theme.onBody }]}>{text}</Text>
    </>
  );
}

/** The layer of every device whose type has none of its own. */
export function DefaultDisconnected() {
  const { t } = useTranslation();
  return <DisconnectedLayer text={t("OBJECT_DISCONNECTED")} />;
}

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, borderRadius: 16 },
  text: { fontSize: 14, textAlign: "center", paddingBottom: 12 },
});
