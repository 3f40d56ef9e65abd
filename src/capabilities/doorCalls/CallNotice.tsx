import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { colors, fontSizes, space, Text } from "@/theme";

const texts = { microphone: "NO_MICROPHONE", camera: "NO_CAMERA", permission: "MICROPHONE_NOT_ALLOWED_YET" };

/** Tells why the visitor doesn't hear or see the user. */
export function CallNotice({ missing }: { missing: keyof typeof texts }) {
  const { t } = useTranslation("doorCalls");
  return (
    <View style={styles.strip} role="status">
      <Text style={styles.text}>{t(texts[missing])}</Text>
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
    paddingVertical: space.s,
    paddingHorizontal: space.m,
    borderRadius: 12,
    backgroundColor: colors.shade,
    pointerEvents: "none",
  },
  text: { color: colors.white, fontSize: fontSizes.text, lineHeight: 19 },
});
