import { useStore } from "react-redux";
import { setPoint } from "@/cloud/builders";
import { refreshObjectAction } from "@/cloud/loading/loadingQueue";
import { succeeded } from "@/cloud/results";
import type { RecordId } from "@/records/types";
import { updateParameter } from "@/store/actions";
import { getObjectById } from "@/store/selectors";
import type { AppStore } from "@/store/types";
import { parametersArrayToObject } from "../../parameters";
import { nextSetpoint, type Way } from "./regulationRules";

/** Moves the manual setpoint, which shows at once; a refused one gives way to what the server holds. */
export function useManualSetpoint(itemId: RecordId) {
  const store = useStore() as AppStore;
  const shownSetpoint = () =>
    parametersArrayToObject(getObjectById(store.getState(), itemId)?.parameters).setpoint_manual;

  return async (way: Way) => {
    const setpoint = nextSetpoint(shownSetpoint(), way);
    if (setpoint === undefined) return;
    store.dispatch(updateParameter(itemId, "setpoint_manual", setpoint));
    const isTaken = succeeded(await setPoint(itemId, "manual", setpoint));
    // A press since then has sent another one.
    if (!isTaken && shownSetpoint() === setpoint) refreshObjectAction(itemId, store);
  };
}
