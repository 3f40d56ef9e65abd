import { BleWizardContextProvider, WizardScreenAwake } from "@/capabilities/boards/pages";
import { WizardStack } from "@/shell/navigation/WizardStack";
import { wizardRoutes } from "./wizardRoutes";

/** Installs a home gateway: from its box to a module on the home's Wi-Fi. */
export function AddOrbelleStack() {
  return (
    <BleWizardContextProvider words="orbelle">
      <WizardScreenAwake />
      <WizardStack routes={wizardRoutes} />
    </BleWizardContextProvider>
  );
}
