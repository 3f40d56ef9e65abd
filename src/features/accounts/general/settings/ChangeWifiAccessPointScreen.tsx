import { useTranslation } from "react-i18next";
import { space } from "@/theme";
import { P } from "@/ui";
import { AccountPage } from "../../page/AccountPage";

/** A placeholder for the Wi-Fi settings of all devices. */
export function ChangeWifiAccessPointScreen() {
  const { t } = useTranslation();
  return (
    <AccountPage title={t("addProduct:WIFI_CONFIGURATION")}>
      <P style={{ paddingVertical: space.l }}>just to continue migration</P>
    </AccountPage>
  );
}
