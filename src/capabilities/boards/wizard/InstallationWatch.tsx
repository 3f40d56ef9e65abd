import { useLeaveWhenGone } from "@/device/page/LeaveWhenGone";
import { useBleWizard } from "./BleWizardContext";

/**
 * Ends the installation of a product that somebody deletes elsewhere meanwhile. One that has no name yet may go: its
 * wizard then creates it anew.
 */
export function InstallationWatch() {
  const { givenName, resumeItemId } = useBleWizard();
  useLeaveWhenGone(givenName === null || resumeItemId === null ? undefined : resumeItemId);
  return null;
}
