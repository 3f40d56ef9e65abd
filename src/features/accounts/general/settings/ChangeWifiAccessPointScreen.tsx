import { useTranslation } from "react-i18next";
import { P } from "@/ui";
import { AccountPage } from "../AccountPage";

/** Stands where the Wi-Fi settings of all devices will. */
export function ChangeWifiAccessPointScreen() {
  const { t } = useTranslation();
  return (
    <AccountPage title={t("addProduct:WIFI_CONFIGURATION")}>
      <P style={{ paddingVertical: 16 }}>just to continue migration</P>
    </AccountPage>
  );
}
