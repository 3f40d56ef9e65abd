import { useTranslation } from "react-i18next";
import { keepOnboardingStatus, onboardingStatuses } from "@/capabilities/boards";
import { BoardSilent, useBleWizard, useBoardTask } from "@/capabilities/boards/pages";
import { useObject } from "@/device/useObject";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, WizardPage } from "@/ui";

/** The board went online for the customer service: does it stay there? */
export function ConnectedOrNotScreen() {
  const { t } = useTranslation("motor");
  const { params } = useStep<"StayConnected">();
  const { resumeItemId, disconnectWifi } = useBleWizard();
  const gate = useObject(resumeItemId ?? -1);
  const leaveWizard = useLeaveWizard();
  const board = useBoardTask();

  const onStayConnected = async () => {
    if (params.name) await gate.rename(params.name);
    leaveWizard();
  };
  const onGoDisconnected = () =>
    board.run(async () => {
      await disconnectWifi();
      await keepOnboardingStatus(gate, onboardingStatuses.UN_CONNECTED);
      leaveWizard();
    });
  return (
    <WizardPage noHeader>
      {board.isSilent ? (
        <BoardSilent onRetry={board.retry} />
      ) : (
        <GuidePage
          centered
          picture="wifiChoice"
          title={t("CYLINDER_STAY_CONNECTED_OR_NOT_TITLE")}
          body={t("CYLINDER_STAY_CONNECTED_OR_NOT_BODY")}
          buttons={
            <>
              <Button title={t("translation:YES")} onPress={onStayConnected} />
              <Button altStyle title={t("translation:NO")} onPress={onGoDisconnected} />
            </>
          }
        />
      )}
    </WizardPage>
  );
}
