import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { AppIcon } from "@/icons";
import { colors, space, useTheme } from "@/theme";
import { H3, StyledIconWrapperBlockView } from "@/ui";

/** Covers the control of a gate that the cloud cannot reach, so that nobody slides in vain. */
export function DisconnectedVeil() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View style={styles.veil}>
      <StyledIconWrapperBlockView size={64} backgroundColor={colors.white}>
        <AppIcon name="WifiDisconnected" color={theme.critical_medium} size={32} />
      </StyledIconWrapperBlockView>
      <H3 centered color={colors.white} style={styles.text}>
        {t("motor:DISCONNECTED")}
      </H3>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    // The warning covers the gate's picture, not the state that is written below it.
    paddingTop: 56,
    gap: space.l,
    backgroundColor: colors.shade,
  },
  text: { fontWeight: "bold" },
});
