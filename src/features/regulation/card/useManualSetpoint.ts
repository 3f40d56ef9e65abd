import { Api } from "@/cloud/Api";
import { changeSetup } from "@/cloud/commands/changeSetup";
import { parametersArrayToObject } from "@/records/parametersArrayToObject";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { nextSetpoint, type Way } from "./regulationRules";

/** Moves the manual setpoint. */
export function useManualSetpoint(itemId: RecordId) {
  return (way: Way) => {
    const { parameters } = getObjectById(appState(), itemId) ?? {};
    const setpoint = nextSetpoint(parametersArrayToObject(parameters).setpoint_manual, way);
    if (setpoint === undefined) return;
    const setting = { owner: itemId, path: ["parameters", "setpoint_manual"] } as const;
    changeSetup(setting, setpoint, () => Api.setPoint(itemId, "manual", setpoint));
  };
}
