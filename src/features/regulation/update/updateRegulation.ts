import { takeOverHeaters } from "@/capabilities/scheduling";
import { Api } from "@/cloud/Api";
import { pursueAim } from "@/cloud/aims/pursueAim";
import { heatersDrivenBy } from "@/device/heat/drivers";
import { releaseHeaters } from "@/device/heat/releaseHeaters";
import type { RecordId } from "@/records/types";
import { updateRDependencies } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { composition, withHeaters } from "./composition";

export interface RegulationParts {
  probe: RecordId;
  heaters: readonly RecordId[];
  /** Minutes. */
  delay: number;
}

/** Some probes have a setpoint themselves. */
export const hasSetpoint = (probe: RecordId) =>
  getObjectById(appState(), probe)?.statusDictionary.setpoint !== undefined;

/** Returns the devices that still exist. The cloud is asked about those that the app doesn't know. */
async function withoutDeleted(devices: readonly RecordId[]): Promise<RecordId[]> {
  const isHere = (id: RecordId) => getObjectById(appState(), id) !== undefined;
  const found = await Promise.all(devices.map((id) => (isHere(id) ? id : Api.unlessDeleted(id))));
  return found.filter((id) => id !== undefined);
}

/**
 * Changes a regulation's parts. Those that the user hasn't touched aren't sent, because another phone may have changed
 * them. `known`: the heaters that the regulation had when the user began.
 */
export async function updateRegulation(
  id: RecordId,
  { probe, heaters, delay }: Partial<RegulationParts>,
  known: readonly RecordId[],
): Promise<boolean> {
  const present = await withoutDeleted(heaters ?? known);
  const added = present.filter((heater) => !known.includes(heater));
  const removed = known.filter((heater) => !present.includes(heater));
  const save = () =>
    pursueAim(composition, id, () => ({
      ...withHeaters(added, true),
      ...withHeaters(removed, false),
      ...(probe !== undefined && { probe_id: String(probe) }),
      ...(probe !== undefined && hasSetpoint(probe) && { control_id: String(probe) }),
      ...(delay !== undefined && { delay: String(delay) }),
    }));
  const record = getObjectById(appState(), id);
  const released = record ? heatersDrivenBy(record).filter((heater) => removed.includes(heater)) : [];
  const isSaved = await releaseHeaters([id], released, () => takeOverHeaters(added, save));
  if (isSaved) appStore().dispatch(updateRDependencies(added, removed, id, "applications"));
  return isSaved;
}
