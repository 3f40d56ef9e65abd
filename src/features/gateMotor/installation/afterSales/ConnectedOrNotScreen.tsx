import { useState } from "react";
import { useTranslation } from "react-i18next";
import { keepOnboardingStatus, onboardingStatuses } from "@/capabilities/boards";
import { BoardSilent, useBleWizard, useBoardTask } from "@/capabilities/boards/pages";
import { useInFront } from "@/shell/navigation/useInFront";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, Waiting, WizardPage } from "@/ui";
import { useGateRecord } from "../creation/useGateRecord";

/** Asks whether the board, which went online for the customer service, stays connected. */
export function ConnectedOrNotScreen() {
  const { t } = useTranslation("motor");
  const { params } = useStep<"StayConnected">();
  const { disconnectWifi } = useBleWizard();
  const { recordPage, withName } = useGateRecord();
  const leaveWizard = useLeaveWizard();
  const board = useBoardTask();
  const inFront = useInFront();
  const [isAnswered, setAnswered] = useState(false);

  const answer = (work: Parameters<typeof withName>[1]) => {
    setAnswered(true);
    withName(params.name, work);
  };
  const onStayConnected = () =>
    answer(async () => {
      await inFront();
      leaveWizard();
    });
  const onGoDisconnected = () =>
    answer((itemId) =>
      board.run(async () => {
        await disconnectWifi();
        await keepOnboardingStatus({ itemId }, onboardingStatuses.UN_CONNECTED);
        await inFront();
        leaveWizard();
      }),
    );
  if (recordPage) return <WizardPage noHeader>{recordPage}</WizardPage>;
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
            isAnswered ? (
              <Waiting />
            ) : (
              <>
                <Button title={t("translation:YES")} onPress={onStayConnected} />
                <Button altStyle title={t("translation:NO")} onPress={onGoDisconnected} />
              </>
            )
          }
        />
      )}
    </WizardPage>
  );
}
