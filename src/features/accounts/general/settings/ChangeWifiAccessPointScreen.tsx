import { useTranslation } from "react-i18next";
import { space } from "@/theme";
import { P } from "@/ui";
import { AccountPage } from "../../page/AccountPage";

/** Stands where the Wi-Fi settings of all devices will. */
export function ChangeWifiAccessPointScreen() {
  const { t } = useTranslation();
  return (
    <AccountPage title={t("addProduct:WIFI_CONFIGURATION")}>
      <P style={{ paddingVertical: space.l }}>just to continue migration</P>
    </AccountPage>
  );
}
