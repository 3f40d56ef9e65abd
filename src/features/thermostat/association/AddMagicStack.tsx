import { useRef } from "react";
import { BleWizardContextProvider, WizardScreenAwake } from "@/capabilities/boards/pages";
import type { RecordId } from "@/records/types";
import { WizardStack } from "@/shell/navigation/WizardStack";
import { wizardRoutes as creationRoutes } from "../creation/wizardRoutes";
import { KnownThermostats } from "./knownThermostats";
import { wizardRoutes } from "./wizardRoutes";

/** Makes a thermostat that is a gateway of its own part of the home, from its box on. */
export function AddMagicStack() {
  const known = useRef<readonly RecordId[]>([]);
  return (
    <BleWizardContextProvider words="thermostat">
      <WizardScreenAwake />
      <KnownThermostats.Provider value={known}>
        <WizardStack routes={{ ...wizardRoutes, ...creationRoutes }} />
      </KnownThermostats.Provider>
    </BleWizardContextProvider>
  );
}
