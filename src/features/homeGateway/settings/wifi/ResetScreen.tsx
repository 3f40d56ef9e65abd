import { useTranslation } from "react-i18next";
import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, WizardPage } from "@/ui";

/** What to do at the module itself, before the phone can reach it. */
export function ResetScreen() {
  const { t } = useTranslation("orbelle");
  const { navigation } = useStep();
  return (
    <WizardPage title={t("RESET_HEADER")} goBack={navigation.goBack}>
      <GuidePage
        picture="homeGateway"
        title={t("RESET_TITLE")}
        body={t("RESET_DESRIPTION")}
        buttons={
          <Button
            title={t("RESET_BUTTON")}
            // Replaces this page, so that going back from the next one leads to the settings.
            onPress={() => navigation.replace("AddOrbelleAdvancedParameters")}
          />
        }
      />
    </WizardPage>
  );
}
