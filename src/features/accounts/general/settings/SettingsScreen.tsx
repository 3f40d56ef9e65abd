import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { RouteTaking } from "@/shell/navigation/routes";
import { useStep } from "@/shell/navigation/useStep";
import { useAppSelector } from "@/store/hooks";
import { getUser } from "@/store/selectors";
import { fontSizes, space, useTheme } from "@/theme";
import { HeaderWithMenu, LineWithIcon, Page } from "@/ui";

export function SettingsScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { goTo } = useStep();
  const { isTester } = useAppSelector(getUser);

  const line = (text: string, route: RouteTaking<undefined>) => (
    <LineWithIcon
      text={text}
      textStyle={styles.text}
      color={theme.onBody}
      rightChevron
      fullTouchable
      callback={() => goTo(route)}
    />
  );

  return (
    <Page edges={["top"]} style={{ backgroundColor: theme["drawer--color--bg"] }}>
      <HeaderWithMenu title={t("SCREEN_TITLE_SETTINGS")} />
      <View style={[styles.page, styles.list, { backgroundColor: theme["color--bg"] }]}>
        {line(t("Password"), "UpdatePassword")}
        {line(t("addProduct:WIFI_CONFIGURATION"), "WifiAccessPoint")}
        {isTester && line(t("Audit"), "UdpAudit")}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingHorizontal: space.l },
  text: { fontSize: fontSizes.heading },
});
