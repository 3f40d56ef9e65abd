import { BleWizardContextProvider, WizardScreenAwake } from "@/capabilities/boards/pages";
import { useStep } from "@/shell/navigation/useStep";
import { WizardStack } from "@/shell/navigation/WizardStack";
import { ResetScreen } from "./ResetScreen";
import { WifiParametersWrapper } from "./WifiParametersWrapper";

/** Gives an installed home gateway another Wi-Fi: its Bluetooth, off since the installation, is woken first. */
export function SettingsOrbelleBleStack() {
  const { params } = useStep<"AddOrbelleAdvancedParameters">();
  const board = { itemId: params.itemId, deviceRef: "QVN-482350" };
  return (
    <BleWizardContextProvider words="orbelle">
      <WizardScreenAwake />
      <WizardStack
        routes={{
          ResetOrbelle: { component: ResetScreen },
          AddOrbelleAdvancedParameters: { component: WifiParametersWrapper, params: board },
        }}
      />
    </BleWizardContextProvider>
  );
}
