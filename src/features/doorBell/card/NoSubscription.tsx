import { useNavigation } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { AppIcon } from "@/icons";
import type { RecordId } from "@/records/types";
import type { Navigation } from "@/shell/navigation/routes";
import { colors, fontSizes, space, Text, useTheme } from "@/theme";
import { Button, StyledIconWrapperBlockView } from "@/ui";

/** Tells the user that calls need a subscription, and leads to the page that sells it. */
export function NoSubscription({ itemId }: { itemId: RecordId }) {
  const { t } = useTranslation("qrbasic");
  const { theme } = useTheme();
  const navigation = useNavigation<Navigation>();
  const openCheckout = () => {
    const params = { objectId: itemId, itemId };
    navigation.navigate("ProductSettings", {
      screen: "AddSubscription",
      typeName: "VDoorBell",
      itemId,
      params,
    });
  };
  return (
    <View style={[styles.panel, { backgroundColor: theme.primary_2_darker }]}>
      <StyledIconWrapperBlockView size={48} backgroundColor={colors.white}>
        <AppIcon name="DangerLinear" color={theme.critical_medium} size={24} />
      </StyledIconWrapperBlockView>
      <Text style={[styles.text, styles.title]}>{t("WIDGET_NO_SUBSCRIPTION_TITLE")}</Text>
      <Text style={styles.text}>{t("WIDGET_NO_SUBSCRIPTION_DESCRIPTION")}</Text>
      <View style={styles.button}>
        <Button title={t("SUBSCRIPTION_BUTTON")} onPress={openCheckout} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: "center", gap: space.s, padding: space.l, borderRadius: 16 },
  text: { color: colors.white, fontSize: fontSizes.text, lineHeight: 20, textAlign: "center" },
  title: { fontSize: fontSizes.label, lineHeight: 22, fontWeight: "bold" },
  button: { alignSelf: "stretch", marginTop: space.s },
});
