import { useTranslation } from "react-i18next";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { useStep } from "@/shell/navigation/useStep";
import { useUser } from "@/shell/UserContext";
import { Button, GuidePage, WizardPage } from "@/ui";
import { CreationPage } from "../creation/CreationPage";
import { useGateCreation } from "../creation/useGateCreation";
import { useSupportMail } from "../creation/useSupportMail";

/** Asks whether the jacks are at fault. If so, the customer service prepares the board before its installation. */
export function ProblemOrNotScreen() {
  const { t } = useTranslation("motor");
  const { params, goTo } = useStep<"ProblemOrNot">();
  const { setAssCurrentProblem } = useUser();
  const leaveWizard = useLeaveWizard();
  const creation = useGateCreation(params.nextYes);
  const { onMailToClientService } = useSupportMail();

  const answerYes = () => {
    setAssCurrentProblem("cylinder");
    creation.create();
  };
  const answerNo = () => {
    setAssCurrentProblem("not cylinder");
    if (params.nextNo) goTo(params.nextNo);
  };
  const askForHelp = () => {
    creation.startOver();
    onMailToClientService();
  };
  return (
    <WizardPage title={t("AUTOLEARN_WARNING_HEARDER")} closeAction={leaveWizard}>
      {creation.stage !== "idle" && creation.stage !== "created" ? (
        <CreationPage creation={creation} onElsewhere={askForHelp} />
      ) : (
        <GuidePage
          picture="jackMotor"
          title={t("CYLINDERS_PROBLEM_TITLE")}
          body={t("CYLINDERS_PROBLEM_BODY")}
          buttons={
            <>
              <Button title={t("translation:YES")} onPress={answerYes} />
              <Button altStyle title={t("translation:NO")} onPress={answerNo} />
            </>
          }
        />
      )}
    </WizardPage>
  );
}
