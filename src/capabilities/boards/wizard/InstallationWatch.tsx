import { useLeaveWhenGone } from "@/device/page/LeaveWhenGone";
import { useBleWizard } from "./BleWizardContext";

/**
 * Ends the installation of a product if somebody deletes the product elsewhere. A product without a name is left alone:
 * its wizard creates it anew.
 */
export function InstallationWatch() {
  const { givenName, resumeItemId } = useBleWizard();
  useLeaveWhenGone(givenName === null || resumeItemId === null ? undefined : resumeItemId);
  return null;
}
