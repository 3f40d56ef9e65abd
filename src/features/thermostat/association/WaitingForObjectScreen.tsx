import { useContext, useEffect } from "react";
import { useInFront } from "@/shell/navigation/useInFront";
import { useLeaveOnBack } from "@/shell/navigation/useLeaveOnBack";
import { useAppSelector } from "@/store/hooks";
import { getObjectsByTypeName } from "@/store/selectors";
import { GuidePage, Waiting, WizardPage } from "@/ui";
import { KnownThermostats, WALL_THERMOSTAT } from "./knownThermostats";

/** The board is online: now the cloud makes the thermostat's record, which comes by itself. */
export function WaitingForObjectScreen() {
  const leaveWizard = useLeaveOnBack();
  const inFront = useInFront();
  const known = useContext(KnownThermostats);
  const thermostats = useAppSelector((state) => getObjectsByTypeName(state, WALL_THERMOSTAT));
  const hasCome = thermostats.some((id) => !known.current.includes(id));
  useEffect(() => {
    if (hasCome) inFront().then(() => leaveWizard());
  }, [hasCome, inFront, leaveWizard]);

  return (
    <WizardPage goBack={() => leaveWizard()}>
      <GuidePage picture="pairing" title="please wait ..." buttons={<Waiting />} />
    </WizardPage>
  );
}
