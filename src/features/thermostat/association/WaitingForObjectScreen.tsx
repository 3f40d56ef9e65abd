import { useContext, useEffect } from "react";
import { useInFront } from "@/shell/navigation/useInFront";
import { useLeaveOnBack } from "@/shell/navigation/useLeaveOnBack";
import { useAppSelector } from "@/store/hooks";
import { GuidePage, Waiting, WizardPage } from "@/ui";
import { KnownThermostatsContext } from "./knownThermostats";
import { findArrived } from "./welcomeThermostat";

/** The board has its Wi-Fi: now the cloud makes the thermostat's record, or hears the one that it has. */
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
