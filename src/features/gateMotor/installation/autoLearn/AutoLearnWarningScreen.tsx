import { useTranslation } from "react-i18next";
import { useIsSliding } from "@/capabilities/boards/pages";
import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, WizardPage } from "@/ui";

/** What to check before the gate moves by itself. */
export function AutoLearnWarningScreen() {
  const { t } = useTranslation("motor");
  const { navigation, params } = useStep();
  const isSliding = useIsSliding();
  return (
    <WizardPage title={t("AUTOLEARN_WARNING_HEARDER")} goBack={navigation.goBack}>
      <GuidePage
        picture={isSliding ? "autoLearnSliding" : "autoLearn"}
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
