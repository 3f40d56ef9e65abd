import { useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet } from "react-native";
import type { RouteTaking } from "@/shell/navigation/routes";
import { useStep } from "@/shell/navigation/useStep";
import { useAppSelector } from "@/store/hooks";
import { getUser } from "@/store/selectors";
import { space, useTheme } from "@/theme";
import { Page } from "@/ui";
import { AccountHeader } from "../../page/AccountHeader";
import { AccountScreenLine } from "../../page/AccountScreenLine";

export function AccountHome() {
  const { t } = useTranslation();
  const { theme, themeID, baseColors, changeTheme } = useTheme();
  const { goTo } = useStep();
  const { login } = useAppSelector(getUser);
  const [isDark, setDark] = useState(themeID === "DARK");

  const linkTo = (route: RouteTaking<undefined>) => ({
    actionType: "navigate" as const,
    fullTouchable: true,
    callback: () => goTo(route),
  });
  const changeMode = () => {
    changeTheme();
    setDark(!isDark);
  };

  return (
    <Page edges={[]} style={{ backgroundColor: baseColors.bgColor }}>
      <AccountHeader title={t("MENU_ACCOUNT")} />
      <ScrollView contentContainerStyle={styles.list}>
        <AccountScreenLine {...linkTo("ChangePassword")} id="profile" icon="user" title={login} />
        <AccountScreenLine
          {...linkTo("GalleryHome")}
          id="gallery"
          icon="gallery"
          title={t("account:GALLERY")}
        />
        <AccountScreenLine
          id="dm"
          title={t("account:DARK_MODE")}
          actionType="switch"
          value={isDark}
          switchActiveColor={theme.greenValid}
          callback={changeMode}
        />
        <AccountScreenLine
          {...linkTo("PushNotificationClients")}
          id="PushNotificationClients"
          title={t("account:CONNECTED_DEVICE_plural")}
        />
        <AccountScreenLine {...linkTo("WifiSettings")} id="wifi" title={t("addProduct:WIFI_CONFIGURATION")} />
        <AccountScreenLine {...linkTo("Legal")} id="Legal" title={t("account:LEGAL_INFORMATIONS")} />
        <AccountScreenLine {...linkTo("Help")} id="Help" icon="menu-help" title={t("account:HELP")} />
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: space.l, paddingBottom: space.xl },
});
