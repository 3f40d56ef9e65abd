import { LeaveWhenGone } from "@/device/page/LeaveWhenGone";
import { useBleWizard } from "./BleWizardContext";

interface InstallationWatchProps {
  /** Whether a record that has no name yet may go: its wizard then creates it anew. */
  onceNamed?: boolean;
}

/** Ends the installation of a product that somebody deletes elsewhere meanwhile. */
export function InstallationWatch({ onceNamed }: InstallationWatchProps) {
  const { givenName, resumeItemId } = useBleWizard();
  if (resumeItemId === null || (onceNamed && givenName === null)) return null;
  return <LeaveWhenGone key={resumeItemId} itemId={resumeItemId} />;
}
