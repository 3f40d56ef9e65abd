import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet } from "react-native";
import { useStep } from "@/shell/navigation/useStep";
import { space, useTheme } from "@/theme";
import { HeaderWithMenu, Page, PageBody } from "@/ui";
import { AccountScreenLine } from "./AccountScreenLine";
import { ClientServiceNotice } from "./clientService/ClientServiceNotice";

/** Title and route. */
const rows = [
  ["account:PROFILE", "ChangePassword"],
  ["account:CONNECTED_DEVICE_plural", "PushNotificationClients"],
  ["account:ASSISTANTS", "ChangePassword"],
  ["account:SHARE_ACCOUNT", "ChangePassword"],
  ["account:CLIENT_SERVICE", "ClientService"],
  ["addProduct:WIFI_CONFIGURATION", "WifiSettings"],
  ["account:LEGAL_INFORMATIONS", "Legal"],
  ["account:HELP", "Help"],
  ["account:REPORT_ERROR", "Help"],
] as const;

export function AccountHome() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { goTo } = useStep();
  return (
    <Page edges={["top"]} style={{ backgroundColor: theme.primary_2_darker }}>
      <HeaderWithMenu title={t("MENU_ACCOUNT")} hideBurger noShadow />
      <PageBody>
        <ScrollView contentContainerStyle={styles.list}>
          <ClientServiceNotice />
          {rows.map(([title, route]) => (
            <AccountScreenLine
              key={title}
              id={route}
              title={t(title)}
              actionType="navigate"
              fullTouchable
              callback={() => goTo(route)}
            />
          ))}
        </ScrollView>
      </PageBody>
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { padding: space.l, paddingTop: space.xl },
});
