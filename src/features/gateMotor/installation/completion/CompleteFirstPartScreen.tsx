import { useEffect, useEffectEvent, useState } from "react";
import { useTranslation } from "react-i18next";
import { useBleWizard } from "@/capabilities/boards/pages";
import { useObject } from "@/device/useObject";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, WizardPage } from "@/ui";
import { RobotSettingsAnimation } from "@/ui/wizard/RobotSettingsAnimation";

/** Gives the gate its name, then goes on to its first remote control. */
export function CompleteFirstPartScreen() {
  const { t } = useTranslation("motor");
  const { navigation, params } = useStep<"MotorCompleteFirst">();
  const { resumeItemId, givenName, setGivenName } = useBleWizard();
  const { rename } = useObject(resumeItemId ?? -1);
  const leaveWizard = useLeaveWizard();
  const [hasNoRecord, setNoRecord] = useState(false);

  const onComplete = () =>
    navigation.replace("MotorWizardRemoteController", {
      screen: "MotorSettingsRemoteControllerAdd",
      params: { name: params.name, setupFor: "full", ignoreDestination: "MotorWifiSetUp" },
    });
  const updateBorvaneName = useEffectEvent(async () => {
    if (params.name) setGivenName(params.name);
    if (resumeItemId === null) {
      setNoRecord(true);
      return;
    }
    const name = params.name ?? givenName;
    // A name that the server refuses can be given again in the gate's settings.
    if (name) await rename(name);
    if (navigation.isFocused()) onComplete();
  });
  useEffect(() => {
    updateBorvaneName();
  }, []);

  if (hasNoRecord)
    return (
      <WizardPage noHeader>
        <GuidePage
          picture="error"
          title={t("AUTOLEARN_ERROR")}
          buttons={<Button title={t("translation:OK")} onPress={leaveWizard} />}
        />
      </WizardPage>
    );
  return (
    <WizardPage noHeader>
      <GuidePage centered picture={<RobotSettingsAnimation />} title={t("CREATE_PROGRESS_SENDING")} />
    </WizardPage>
  );
}
