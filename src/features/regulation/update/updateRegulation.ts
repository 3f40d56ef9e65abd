import { deleteHeaterScheduleTasks } from "@/capabilities/scheduling";
import { parametersArrayToObject } from "@/records/parametersArrayToObject";
import type { RecordId } from "@/records/types";
import { tellFailure } from "@/shell/tellFailure";
import { updateRDependencies } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { changeParameters, readHeaterIds } from "../regulationParameters";

export interface Components {
  probe: RecordId;
  heaters: readonly RecordId[];
  /** Minutes. */
  delay: number;
}

/** Some probes can be told what to aim at. */
export const hasSetpoint = (probe: RecordId) =>
  getObjectById(appState(), probe)?.statusDictionary.setpoint !== undefined;

/**
 * Makes a regulation of other devices. Heaters that it switches from now on lose the programme of their own, but not
 * before the cloud has taken the change.
 */
export async function updateRegulation(
  id: RecordId,
  { probe, heaters, delay }: Components,
): Promise<boolean> {
  const before = readHeaterIds(parametersArrayToObject(getObjectById(appState(), id)?.parameters).heater_ids);
  const isTaken = await changeParameters(id, {
    heater_ids: heaters.join(","),
    probe_id: String(probe),
    delay: String(delay),
    ...(hasSetpoint(probe) && { control_id: String(probe) }),
  });
  if (!isTaken) return false;

  const added = heaters.filter((heater) => !before.includes(heater));
  const removed = before.filter((heater) => !heaters.includes(heater));
  appStore().dispatch(updateRDependencies(added, removed, id, "applications"));
  const outcomes = await Promise.all(added.map(deleteHeaterScheduleTasks));
  // Such a heater would go on being switched by two.
  if (outcomes.some(({ status }) => status !== "ok")) tellFailure();
  return true;
}
