import { useTranslation } from "react-i18next";
import { useBleWizard } from "@/capabilities/boards/pages";
import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, WizardPage } from "@/ui";
import { CreationPage } from "./CreationPage";
import { useBoardCreation } from "./useBoardCreation";

/** Registers the board on the account: every later step works on its record. */
export function CreateOnServerFirstScreen() {
  const { t } = useTranslation("motor");
  const { resumeItemId } = useBleWizard();
  const { navigation, params, goTo } = useStep<"CreateOnServerFirst">();
  const { next, goBackDestination } = params;
  const creation = useBoardCreation(next);

  const isRegistered = resumeItemId !== null;
  const goOn = () => next && goTo(next, { itemId: resumeItemId ?? undefined });
  return (
    <WizardPage title={t("CREATE_ON_SERVER_FIRST_HEADER")} goBack={navigation.goBack}>
      {isRegistered || creation.stage === "idle" ? (
        <GuidePage
          picture="house"
          title={t("CREATE_ON_SERVER_FIRST_TITLE")}
          body={t(isRegistered ? "CYLINDER_AUTOCREATED_OK" : "CREATE_ON_SERVER_FIRST_BODY")}
          buttons={
            isRegistered ? (
              <Button title={t("NEXT")} onPress={goOn} />
            ) : (
              <Button title={t("CREATE_ON_SERVER_FIRST_BUTTON")} onPress={creation.create} />
            )
          }
        />
      ) : (
        <CreationPage creation={creation} onHelped={() => goBackDestination && goTo(goBackDestination)} />
      )}
    </WizardPage>
  );
}
