import { giveUpProgramme } from "@/capabilities/scheduling";
import { pursueAim } from "@/cloud/aims/pursueAim";
import { parameterKind } from "@/cloud/aims/recordAims";
import type { RecordId } from "@/records/types";
import { updateRDependencies } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { readHeaterIds } from "../regulationParameters";

export interface Components {
  probe: RecordId;
  heaters: readonly RecordId[];
  /** Minutes. */
  delay: number;
}

/** Some probes can be told what to aim at. */
export const hasSetpoint = (probe: RecordId) =>
  getObjectById(appState(), probe)?.statusDictionary.setpoint !== undefined;

export const composition = parameterKind("regulation", ["heater_ids", "probe_id", "delay", "control_id"]);

/**
 * Makes a regulation of other devices. What the user hasn't touched stays as the cloud has it by then: another phone may
 * have changed it, too. `known`: the heaters that it had when the user began.
 */
export async function updateRegulation(
  id: RecordId,
  { probe, heaters, delay }: Partial<Components> & Pick<Components, "heaters">,
  known: readonly RecordId[],
): Promise<boolean> {
  const added: RecordId[] = [];
  const removed = known.filter((heater) => !heaters.includes(heater));
  const isSaved = await pursueAim(composition, id, (held) => {
    const before = readHeaterIds(held.heater_ids);
    added.push(...heaters.filter((heater) => !known.includes(heater) && !before.includes(heater)));
    added.forEach(giveUpProgramme);
    const present = [...before.filter((heater) => !removed.includes(heater)), ...added];
    const probeId = probe ?? Number(held.probe_id);
    return {
      heater_ids: present.join(","),
      probe_id: String(probeId),
      delay: String(delay ?? held.delay),
      ...(hasSetpoint(probeId) && { control_id: String(probeId) }),
    };
  });
  if (isSaved) appStore().dispatch(updateRDependencies(added, removed, id, "applications"));
  return isSaved;
}
