import { useContext, useEffect } from "react";
import { useInFront } from "@/shell/navigation/useInFront";
import { useLeaveOnBack } from "@/shell/navigation/useLeaveOnBack";
import { useAppSelector } from "@/store/hooks";
import { getObjectById, getObjectsByTypeName } from "@/store/selectors";
import { GuidePage, Waiting, WizardPage } from "@/ui";
import { keepShownWeek } from "../saveThermostat";
import { KnownThermostatsContext, WALL_THERMOSTAT } from "./knownThermostats";

/** The board has its Wi-Fi: now the cloud makes the thermostat's record, or hears the one that it has. */
export function WaitingForObjectScreen() {
  const leaveWizard = useLeaveOnBack();
  const inFront = useInFront();
  const { before, returning } = useContext(KnownThermostatsContext).current;
  const arrived = useAppSelector((state) =>
    getObjectById(state, returning)?.connected
      ? returning
      : getObjectsByTypeName(state, WALL_THERMOSTAT).find((id) => !before.includes(id)),
  );
  useEffect(() => {
    if (arrived === undefined) return;
    keepShownWeek(arrived);
    inFront().then(() => leaveWizard());
  }, [arrived, inFront, leaveWizard]);

  return (
    <WizardPage goBack={() => leaveWizard()}>
      <GuidePage picture="pairing" title="please wait ..." buttons={<Waiting />} />
    </WizardPage>
  );
}
