import { useNavigation } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import { links } from "@/platform/links";
import type { Navigation } from "@/shell/navigation/routes";
import { AccountPage } from "../../page/AccountPage";
import { AccountScreenLine } from "../../page/AccountScreenLine";

export function HelpScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  return (
    <AccountPage title={t("account:HELP")}>
      <AccountScreenLine
        id="faq"
        title={t("account:FAQ")}
        actionType="browser"
        callback={() => links.openBrowser(t("account:FAQ_URL"))}
      />
      <AccountScreenLine
        id="Hotline"
        icon="contact-phone"
        title={t("account:HOTLINE")}
        actionType="navigate"
        callback={() => navigate("Hotline")}
      />
    </AccountPage>
  );
}
