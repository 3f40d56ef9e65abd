import { useState } from "react";
import { readHeaterIds } from "@/device/heat/drivers";
import { parametersArrayToObject } from "@/records/parametersArrayToObject";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { useAppSelector } from "@/store/hooks";
import { getObjectById, getObjectsByTypeName } from "@/store/selectors";
import type { SelectOption } from "@/ui";
import { thermostatDelayOptions } from "../regulationParameters";
import type { RegulationParts } from "./updateRegulation";

/** The types that a regulation can heat with. */
export const HEATERS = "KavelaHeater,KavelaBoiler,KavelaPlugIn";

/** The home's devices of these types, without the groups, which a regulation can't use. */
function useDevices(typeNames: string): SelectOption<RecordId>[] {
  const named = useAppSelector((state) => getObjectsByTypeName(state, typeNames, true));
  return named.flatMap(({ id, name = "" }) =>
    id === undefined || getObjectById(appState(), id)?.uniType ? [] : [{ id, item: name }],
  );
}

function formOf(itemId?: RecordId) {
  const record = getObjectById(appState(), itemId);
  const { probe_id, heater_ids, delay } = parametersArrayToObject(record?.parameters);
  return {
    name: record?.name ?? "",
    stored: { probe: Number(probe_id), heaters: readHeaterIds(heater_ids), delay: Number(delay) },
    edited: {} as Partial<RegulationParts>,
  };
}

/**
 * The parts that the user chooses for a regulation, and the devices to choose from. Without `itemId`, the regulation is
 * a new one.
 */
export function useRegulationParts(itemId?: RecordId) {
  const probes = useDevices("KavelaProbe");
  const heaters = useDevices(HEATERS);
  // The regulation as it was when the form was opened: changes from elsewhere mustn't undo the user's choice.
  const [{ name, stored, edited }, setForm] = useState(() => formOf(itemId));
  const picked = { ...stored, ...edited };
  // Leaves out devices that have been deleted since they were chosen.
  const shown = {
    probe: probes.find(({ id }) => id === picked.probe)?.id,
    heaters: picked.heaters.filter((id) => getObjectById(appState(), id)),
    delay: thermostatDelayOptions.find(({ id }) => id === picked.delay)?.id,
  };
  const { probe, delay } = shown;
  const isComplete = probe !== undefined && delay !== undefined && shown.heaters.length > 0;
  return {
    probes,
    heaters,
    name,
    storedHeaters: stored.heaters,
    shown,
    /**
     * The same array until the user chooses other heaters, because the open list resets its marks for each new array.
     */
    pickedHeaters: picked.heaters,
    /** `undefined` until the user has chosen every part. */
    chosen: isComplete ? { probe, heaters: shown.heaters, delay } : undefined,
    edited,
    choose: (choice: Partial<RegulationParts>) =>
      setForm((form) => ({ ...form, edited: { ...form.edited, ...choice } })),
    /** Shows what was saved, by other phones too, unless the user has gone on choosing. */
    reopen: () => setForm((form) => (form.edited === edited ? formOf(itemId) : form)),
  };
}
