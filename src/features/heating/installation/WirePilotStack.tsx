import { BleWizardContextProvider, WizardScreenAwake } from "@/capabilities/boards/pages";
import { WizardStack } from "@/shell/navigation/WizardStack";
import { wizardRoutes } from "./wizardRoutes";

/** Installs a heating module that pairs over Bluetooth. */
export const WirePilotStack = () => (
  <BleWizardContextProvider words="wirepilot">
    <WizardScreenAwake />
    <WizardStack routes={wizardRoutes} />
  </BleWizardContextProvider>
);
