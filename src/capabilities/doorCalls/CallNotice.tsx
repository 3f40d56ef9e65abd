import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Text } from "@/theme";

/** Tells why the visitor doesn't hear or see the user. */
export function CallNotice({ missing }: { missing: "microphone" | "camera" }) {
  const { t } = useTranslation("doorCalls");
  return (
    <View style={styles.strip} role="status">
      <Text style={styles.text}>{t(missing === "microphone" ? "NO_MICROPHONE" : "NO_CAMERA")}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // The corner at its right belongs to the screens' own button.
  strip: {
    position: "absolute",
    top: 12,
    left: 12,
    right: 68,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: "#000000A6",
    pointerEvents: "none",
  },
  text: { color: "white", fontSize: 14, lineHeight: 19 },
});
