import { useRef } from "react";
import { BleWizardContextProvider, WizardScreenAwake } from "@/capabilities/boards/pages";
import { WizardStack } from "@/shell/navigation/WizardStack";
import { wizardRoutes as creationRoutes } from "../creation/wizardRoutes";
import { KnownThermostatsContext, nothingKnown } from "./knownThermostats";
import { wizardRoutes } from "./wizardRoutes";

/** Installs a thermostat on the wall, which is a gateway for other devices, too. */
export function AddMagicStack() {
  const known = useRef(nothingKnown);
  return (
    <BleWizardContextProvider words="thermostat">
      <WizardScreenAwake />
      <KnownThermostatsContext.Provider value={known}>
        <WizardStack routes={{ ...wizardRoutes, ...creationRoutes }} />
      </KnownThermostatsContext.Provider>
    </BleWizardContextProvider>
  );
}
