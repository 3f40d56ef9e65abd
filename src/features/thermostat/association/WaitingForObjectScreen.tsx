import { useContext, useEffect } from "react";
import { useInFront } from "@/shell/navigation/useInFront";
import { useLeaveOnBack } from "@/shell/navigation/useLeaveOnBack";
import { useAppSelector } from "@/store/hooks";
import { getObjectById, getObjectsByTypeName } from "@/store/selectors";
import { GuidePage, Waiting, WizardPage } from "@/ui";
import { KnownThermostatsContext, WALL_THERMOSTAT } from "./knownThermostats";

/** The board has its Wi-Fi: now the cloud makes the thermostat's record, or hears the one that it has. */
export function WaitingForObjectScreen() {
  const leaveWizard = useLeaveOnBack();
  const inFront = useInFront();
  const { before, returning } = useContext(KnownThermostatsContext).current;
  const hasCome = useAppSelector(
    (state) =>
      getObjectById(state, returning)?.connected ||
      getObjectsByTypeName(state, WALL_THERMOSTAT).some((id) => !before.includes(id)),
  );
  useEffect(() => {
    if (hasCome) inFront().then(() => leaveWizard());
  }, [hasCome, inFront, leaveWizard]);

  return (
    <WizardPage goBack={() => leaveWizard()}>
      <GuidePage picture="pairing" title="please wait ..." buttons={<Waiting />} />
    </WizardPage>
  );
}
