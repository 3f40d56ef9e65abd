import { useTranslation } from "react-i18next";
import { HeaderWithMenu, PageBody } from "@/ui";

export function AboutScreen() {
  const { t } = useTranslation();
  return (
    <PageBody>
      <HeaderWithMenu title={t("MENU_ABOUT")} />
    </PageBody>
  );
}
