import { useEffect, useEffectEvent } from "react";
import { useTranslation } from "react-i18next";
import { BleCheckScreen, useBleWizard } from "@/capabilities/boards/pages";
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
    // One that was reset knows no remote control any more, nor which of its motors it has to turn round.
    const wasReset = (await uBle.read("REMOTE_LIST")) === "[]";
    await inFront();
    navigation.replace("MotorAutoLearn", params);
    if (wasReset) navigation.navigate("AddMotorTest");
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
