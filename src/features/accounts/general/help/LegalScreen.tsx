import { useTranslation } from "react-i18next";
import { links } from "@/platform/links";
import { AccountPage } from "../../page/AccountPage";
import { AccountScreenLine } from "../../page/AccountScreenLine";

export function LegalScreen() {
  const { t } = useTranslation();
  const open = (id: string) => {
    const address = t(`account:${id}_URL`);
    if (address) links.openBrowser(address);
  };
  return (
    <AccountPage title={t("account:LEGAL_INFORMATIONS")}>
      {["CGU", "TERMS", "PRIVACY"].map((id) => (
        <AccountScreenLine key={id} id={id} title={t(`account:${id}`)} actionType="browser" callback={open} />
      ))}
    </AccountPage>
  );
}
