import { type NavigationProp, type ParamListBase, useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet } from "react-native";
import { useAppSelector } from "@/store/hooks";
import { getUser } from "@/store/selectors";
import { useTheme } from "@/theme";
import { Page } from "@/ui";
import { AccountHeader } from "../inner/AccountHeader";
import { AccountScreenLine } from "../inner/AccountScreenLine";

/** Lines whose id is not the name of the route that they open. */
const routes: Record<string, string> = {
  profile: "ChangePassword",
  gallery: "GalleryHome",
  wifi: "WifiSettings",
};

export function AccountHome() {
  const { t } = useTranslation();
  const { theme, themeID, baseColors, changeTheme } = useTheme();
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  const { login } = useAppSelector(getUser);
  const [isDark, setDark] = useState(themeID === "DARK");

  const link = {
    actionType: "navigate",
    fullTouchable: true,
    callback: (id: string) => navigate(routes[id] ?? id),
  };
  const changeMode = () => {
    changeTheme();
    setDark(!isDark);
  };

  return (
    <Page edges={[]} style={{ backgroundColor: baseColors.bgColor }}>
      <AccountHeader title={t("MENU_ACCOUNT")} />
      <ScrollView contentContainerStyle={styles.list}>
        <AccountScreenLine {...link} id="profile" icon="user" title={login} />
        <AccountScreenLine {...link} id="gallery" icon="gallery" title={t("account:GALLERY")} />
        <AccountScreenLine
          id="dm"
          title={t("account:DARK_MODE")}
          actionType="switch"
          value={isDark}
          switchActiveColor={theme.greenValid ?? "green"}
          callback={changeMode}
        />
        <AccountScreenLine
          {...link}
          id="PushNotificationClients"
          title={t("account:CONNECTED_DEVICE_plural")}
        />
        <AccountScreenLine {...link} id="wifi" title={t("addProduct:WIFI_CONFIGURATION")} />
        <AccountScreenLine {...link} id="Legal" title={t("account:LEGAL_INFORMATIONS")} />
        <AccountScreenLine {...link} id="Help" icon="menu-help" title={t("account:HELP")} />
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: 24 },
});
