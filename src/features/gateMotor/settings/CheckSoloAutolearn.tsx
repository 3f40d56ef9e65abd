import { useEffect, useEffectEvent } from "react";
import { useTranslation } from "react-i18next";
import { BleCheckScreen, isReadable, useBleWizard } from "@/capabilities/boards/pages";
import { useObject } from "@/device/useObject";
import { useInFront } from "@/shell/navigation/useInFront";
import { useStep } from "@/shell/navigation/useStep";
import { GuidePage, Waiting, WizardPage } from "@/ui";

/** For a gate that has forgotten its stops: connects to its board, then hands over to the self-learning. */
export function CheckSoloAutolearn() {
  const { t } = useTranslation("motor");
  const { navigation, params } = useStep<"MotorAutoLearnCheckSolo">();
  const uBle = useBleWizard();
  const uObject = useObject(params.itemId ?? -1);
  const inFront = useInFront();

  const learn = useEffectEvent(async () => {
    if (uObject.connected) {
      await inFront();
      return navigation.replace("MotorAutoLearn", params);
    }
    // The board may have learnt its way already: without Wi-Fi, the cloud hasn't heard of it.
    const fault = await uBle.read("BOARD_ERROR");
    const hasLearnt = isReadable(fault) && Number(fault) === 0;
    await inFront();
    const screen = hasLearnt ? "MotorAutoLearnComplete" : "MotorAutoLearnStart";
    return navigation.replace("MotorAutoLearn", { ...params, screen, next: "ToConnect" });
  });
  useEffect(() => {
    if (uBle.isConnected) learn();
  }, [uBle.isConnected]);

  return (
    <WizardPage title={t("ADVANCED_PARAMETERS_HEADER")} goBack={navigation.goBack}>
      {uBle.isConnected ? (
        <GuidePage title={t("ON_Y_VA")} buttons={<Waiting />} />
      ) : (
        <BleCheckScreen uBle={uBle} uObject={uObject} address={params.bluetoothMac} />
      )}
    </WizardPage>
  );
}
