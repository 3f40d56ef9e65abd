import { useEffect, useEffectEvent } from "react";
import { useTranslation } from "react-i18next";
import { useBleWizard } from "@/capabilities/boards/pages";
import { useInFront } from "@/shell/navigation/useInFront";
import { useStep } from "@/shell/navigation/useStep";
import { GuidePage, WizardPage } from "@/ui";
import { RobotSettingsAnimation } from "@/ui/wizard/RobotSettingsAnimation";
import { useGateRecord } from "../creation/useGateRecord";

/** Gives the gate its name, then goes on to its first remote control. */
export function CompleteFirstPartScreen() {
  const { t } = useTranslation("motor");
  const { navigation, params } = useStep<"MotorCompleteFirst">();
  const { givenName, setGivenName } = useBleWizard();
  const { recordPage, withName } = useGateRecord();
  const inFront = useInFront();

  const onComplete = () =>
    navigation.replace("MotorWizardRemoteController", {
      screen: "MotorSettingsRemoteControllerAdd",
      params: { name: params.name, setupFor: "full", ignoreDestination: "MotorWifiSetUp" },
    });
  const updateBorvaneName = useEffectEvent(() => {
    if (params.name) setGivenName(params.name);
    withName(params.name ?? givenName, async () => {
      await inFront();
      onComplete();
    });
  });
  useEffect(() => {
    updateBorvaneName();
  }, []);

  return (
    <WizardPage noHeader>
      {recordPage || (
        <GuidePage centered picture={<RobotSettingsAnimation />} title={t("CREATE_PROGRESS_SENDING")} />
      )}
    </WizardPage>
  );
}
