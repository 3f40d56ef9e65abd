import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { fontSizes, space, Text, useTheme } from "@/theme";
import { VSeparator } from "@/ui";
import { AccountPage } from "../../page/AccountPage";

const NUMBER_SIZE = 30;

export function HotlineScreen() {
  const { t } = useTranslation();
  const { theme, baseColors } = useTheme();
  const text = [styles.text, { color: theme.onBody }];
  return (
    <AccountPage title={t("account:HOTLINE")}>
      <VSeparator height={40} />
      <Text style={[text, styles.motto]}>{t("account:HOTLINE_MOTTO")}</Text>
      <VSeparator height={14} />
      <View style={[styles.badge, { backgroundColor: theme.onBody }]}>
        <Text style={[styles.number, { color: baseColors.bgColor }]}>{t("account:HOTLINE_CALL_NUMBER")}</Text>
      </View>
      <Text style={text}>{t("account:HOTLINE_NUMBER_PRICE")}</Text>
      <VSeparator height={14} />
      <Text style={text}>{t("account:HOTLINE_OPENING_HOURS")}</Text>
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: fontSizes.text, lineHeight: 22, textAlign: "center" },
  motto: { fontSize: fontSizes.name, lineHeight: 26 },
  badge: {
    alignSelf: "center",
    borderRadius: 8,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    marginBottom: space.s,
  },
  number: { fontSize: NUMBER_SIZE, fontWeight: "bold" },
});
