import { BleWizardContextProvider, useBleWizard, WizardScreenAwake } from "@/capabilities/boards/pages";
import { useLeaveWhenGone } from "@/device/page/useLeaveWhenGone";
import type { RecordId } from "@/records/types";
import { WizardStack } from "@/shell/navigation/WizardStack";
import { wizardRoutes } from "./wizardRoutes";

function RecordWatch({ itemId }: { itemId: RecordId }) {
  useLeaveWhenGone(itemId);
  return null;
}

/** Ends the installation of a gateway that somebody deletes elsewhere meanwhile. */
function InstallationWatch() {
  const { resumeItemId } = useBleWizard();
  return resumeItemId !== null && <RecordWatch key={resumeItemId} itemId={resumeItemId} />;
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
