import { useContext, useEffect } from "react";
import { useInFront } from "@/shell/navigation/useInFront";
import { useLeaveOnBack } from "@/shell/navigation/useLeaveOnBack";
import { useAppSelector } from "@/store/hooks";
import { GuidePage, Waiting, WizardPage } from "@/ui";
import { KnownThermostatsContext } from "./knownThermostats";
import { findArrived } from "./welcomeThermostat";

/** Waits for the thermostat to come online: the cloud then creates its record, or reports the old one as connected. */
export function WaitingForObjectScreen() {
  const leaveWizard = useLeaveOnBack();
  const inFront = useInFront();
  const known = useContext(KnownThermostatsContext).current;
  const hasArrived = useAppSelector((state) => findArrived(state, known) !== undefined);
  useEffect(() => {
    if (hasArrived) inFront().then(() => leaveWizard());
  }, [hasArrived, inFront, leaveWizard]);

  return (
    <WizardPage goBack={() => leaveWizard()}>
      <GuidePage picture="pairing" title="please wait ..." buttons={<Waiting />} />
    </WizardPage>
  );
}
