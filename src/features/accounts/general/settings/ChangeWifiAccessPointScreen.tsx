import { useTranslation } from "react-i18next";
import { P } from "@/ui";
import { AccountPage } from "../AccountPage";

/** Stands where the Wi-Fi settings of all devices will. */
export function ChangeWifiAccessPointScreen() {
  const { t } = useTranslation();
  return (
    <AccountPage title={t("addProduct:WIFI_CONFIGURATION")}>
      <P centered style={{ marginTop: 24 }}>
        {t("PAGE_TO_COME")}
      </P>
    </AccountPage>
  );
}
