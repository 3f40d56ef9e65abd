import { useTranslation } from "react-i18next";
import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, WizardPage } from "@/ui";

/** What to check before the gate moves by itself. */
export function AutoLearnWarningScreen() {
  const { t } = useTranslation("motor");
  const { navigation, params } = useStep();
  return (
    <WizardPage title={t("AUTOLEARN_WARNING_HEARDER")} goBack={navigation.goBack}>
      <GuidePage
        picture="autoLearn"
        title={t("AUTOLEARN_WARNING_TITLE")}
        body={t("AUTOLEARN_WARNING_DESCRIPTION")}
        buttons={
          <Button
            title={t("translation:OK")}
            onPress={() => navigation.navigate("MotorAutoLearnMain", params)}
          />
        }
      />
    </WizardPage>
  );
}
