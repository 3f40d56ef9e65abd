import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { AppIcon } from "@/icons";
import { colors, fontSizes, Text, useTheme } from "@/theme";
import { PressArea, StaysInReach } from "@/ui";

/** Lies over the middle of a moving gate. */
export function StopButton({ onPress }: { onPress: () => void }) {
  const { theme } = useTheme();
  const { t } = useTranslation();
  return (
    <View style={styles.holder}>
      <StaysInReach>
        <PressArea alwaysCounts onPress={onPress} style={styles.button} pressedOpacity={0.8}>
          <AppIcon name="StopCircle" color={theme.critical_medium} size={40} />
          <Text style={[styles.label, { color: theme.onBody }]}>{t("motor:STOP")}</Text>
        </PressArea>
      </StaysInReach>
    </View>
  );
}

const styles = StyleSheet.create({
  holder: {
    ...StyleSheet.absoluteFill,
    pointerEvents: "box-none",
    alignItems: "center",
    justifyContent: "center",
  },
  button: {
    width: 88,
    height: 88,
    borderRadius: 44,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.white,
    boxShadow: "0 2px 12px #00000033",
  },
  label: { fontSize: fontSizes.text, fontWeight: "bold" },
});
