import { useTranslation } from "react-i18next";
import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, WizardPage } from "@/ui";

export function QrPublicWizardStartScreen() {
  const { t } = useTranslation("qrbasic");
  const { navigation } = useStep();
  return (
    <WizardPage closeAction={navigation.goBack}>
      <GuidePage
        picture="doorBellStart"
        title={t("PRE_INSTALL_STEP_1_TITLE")}
        body={t("PRE_INSTALL_STEP_1_BODY")}
        buttons={
          <Button
            title={t("PRE_INSTALL_STEP_1_BUTTON")}
            onPress={() => navigation.navigate("AddQrBasicReadQRCode")}
          />
        }
      />
    </WizardPage>
  );
}
