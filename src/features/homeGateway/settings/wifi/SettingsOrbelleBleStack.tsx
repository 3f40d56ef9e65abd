import { BleWizardContextProvider, WizardScreenAwake } from "@/capabilities/boards/pages";
import { useStep } from "@/shell/navigation/useStep";
import { WizardStack } from "@/shell/navigation/WizardStack";
import { ResetScreen } from "./ResetScreen";
import { WifiParametersWrapper } from "./WifiParametersWrapper";

/** Changes the Wi-Fi of an installed home gateway, whose Bluetooth has to be switched on again first. */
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
