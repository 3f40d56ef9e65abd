import { BleWizardContextProvider, ScanScreen, WizardScreenAwake } from "@/capabilities/boards/pages";
import { WizardStack } from "@/shell/navigation/WizardStack";
import { GuidePageScreen } from "./GuidePageScreen";

/** Searches for whatever board is in reach, and leads to a guide that fits all of them. */
export const AddMotorStack = () => (
  <BleWizardContextProvider words="wirepilot">
    <WizardScreenAwake />
    <WizardStack
      routes={{
        AddBlueToothScan: { component: ScanScreen, params: { next: "AddGuide" } },
        AddGuide: { component: GuidePageScreen },
      }}
    />
  </BleWizardContextProvider>
);
