import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useBleWizard } from "@/capabilities/boards/pages";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, WizardPage } from "@/ui";
import type { CreationOutcome } from "./AutoCreateOnServer";
import { useBoardCreation } from "./useBoardCreation";
import { useSupportMail } from "./useSupportMail";

type Stage = "start" | "connecting" | "existsElsewhere" | "exists";

const bodies: Record<Stage, string> = {
  start: "CREATE_ON_SERVER_FIRST_BODY",
  connecting: "CREATE_ON_SERVER_FIRST_PROGRESS",
  existsElsewhere: "CREATE_ON_SERVER_FIRST_FAIL_EXISTS_ELSEWHERE",
  exists: "CREATE_ON_SERVER_FIRST_FAIL_EXISTS",
};

/** Registers the board on the account: every later step works on its record. */
export function CreateOnServerFirstScreen() {
  const { t } = useTranslation("motor");
  const { resumeItemId } = useBleWizard();
  const { navigation, params, goTo } = useStep<"CreateOnServerFirst">();
  const leaveWizard = useLeaveWizard();
  const sendSupportMail = useSupportMail();
  const [stage, setStage] = useState<Stage>("start");

  const tellRefusal = ({ exists, existsElsewhere }: CreationOutcome) => {
    if (existsElsewhere) setStage("existsElsewhere");
    else setStage(exists ? "exists" : "start");
    if (exists) leaveWizard();
  };
  const createRecord = useBoardCreation({ next: params.next, onNotCreated: tellRefusal });

  const identify = () => {
    setStage("connecting");
    createRecord();
  };
  const askForHelp = async () => {
    setStage("connecting");
    // The wizard takes its link to the board along when it goes.
    await sendSupportMail();
    setStage("start");
    if (params.goBackDestination) goTo(params.goBackDestination);
  };
  const goOn = () => params.next && goTo(params.next, { itemId: resumeItemId ?? undefined });

  const isRegistered = stage !== "existsElsewhere" && resumeItemId !== null;
  return (
    <WizardPage title={t("CREATE_ON_SERVER_FIRST_HEADER")} goBack={navigation.goBack}>
      <GuidePage
        picture="house"
        title={t("CREATE_ON_SERVER_FIRST_TITLE")}
        body={t(isRegistered ? "CYLINDER_AUTOCREATED_OK" : bodies[stage])}
        buttons={
          <>
            {isRegistered && <Button title={t("NEXT")} onPress={goOn} />}
            {!isRegistered && stage === "start" && (
              <Button title={t("CREATE_ON_SERVER_FIRST_BUTTON")} onPress={identify} />
            )}
            {stage === "existsElsewhere" && <Button title={t("translation:OK")} onPress={askForHelp} />}
          </>
        }
      />
    </WizardPage>
  );
}
