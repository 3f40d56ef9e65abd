import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { pictograms } from "@/icons";
import { colors, fontSizes, space, Text, useTheme } from "@/theme";

interface DisconnectedLayerProps {
  text: string;
  veil?: string;
  /** Lays the text over the foot of a page's panel or of a card, so that nothing moves as devices come and go. */
  over?: "panel" | "card";
}

/** Lies over a device's widget, keeps the touches from it and says below it why. */
export function DisconnectedLayer({ text, veil, over }: DisconnectedLayerProps) {
  const { theme } = useTheme();
  const backgroundColor = veil ?? theme["card--color--deactivated-overlay"];
  return (
    <>
      <View style={[StyleSheet.absoluteFill, { backgroundColor }]} />
      <View style={[styles.notice, over && styles.over, over === "card" && styles.low]}>
        <pictograms.wifiOff size={20} color={theme.critical_dark} />
        <Text style={[styles.text, { color: theme.onBody }]}>{text}</Text>
      </View>
    </>
  );
}

/** The layer over the card of every device whose type has none of its own. */
export function DefaultDisconnected() {
  const { t } = useTranslation();
  return <DisconnectedLayer text={t("OBJECT_DISCONNECTED")} over="card" />;
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: space.s,
    paddingVertical: space.xs,
    paddingHorizontal: space.l,
    backgroundColor: colors.greyFaint,
  },
  over: { position: "absolute", left: 0, right: 0, bottom: 0 },
  // A card has 20 px to spare at its foot.
  low: { paddingVertical: 0 },
  text: { flexShrink: 1, fontSize: fontSizes.text, lineHeight: 20, fontWeight: "600" },
});
