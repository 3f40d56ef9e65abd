import { BleWizardContextProvider, useBleWizard, WizardScreenAwake } from "@/capabilities/boards/pages";
import { LeaveWhenGone } from "@/device/page/LeaveWhenGone";
import { WizardStack } from "@/shell/navigation/WizardStack";
import { wizardRoutes } from "./wizardRoutes";

/** Ends the installation of a gateway that somebody deletes elsewhere meanwhile. */
function InstallationWatch() {
  const { resumeItemId } = useBleWizard();
  return resumeItemId !== null && <LeaveWhenGone key={resumeItemId} itemId={resumeItemId} />;
}

/** Installs a home gateway: from its box to a module on the home's Wi-Fi. */
export function AddOrbelleStack() {
  return (
    <BleWizardContextProvider words="orbelle">
      <WizardScreenAwake />
      <InstallationWatch />
      <WizardStack routes={wizardRoutes} />
    </BleWizardContextProvider>
  );
}
