import { useState } from "react";
import { readHeaterIds } from "@/device/heat/drivers";
import { parametersArrayToObject } from "@/records/parametersArrayToObject";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { useAppSelector } from "@/store/hooks";
import { getObjectById, getObjectsByTypeName } from "@/store/selectors";
import type { SelectOption } from "@/ui";
import { thermostatDelayOptions } from "../regulationParameters";
import type { Components } from "./updateRegulation";

/** The types that a regulation can heat with. */
export const HEATERS = "KavelaHeater,KavelaBoiler,KavelaPlugIn";

/** The home's devices of these types, without the groups, which a regulation can't use. */
function useDevices(typeNames: string): SelectOption<RecordId>[] {
  const named = useAppSelector((state) => getObjectsByTypeName(state, typeNames, true));
  return named.flatMap(({ id, name = "" }) =>
    id === undefined || getObjectById(appState(), id)?.uniType ? [] : [{ id, item: name }],
  );
}

function open(itemId?: RecordId) {
  const record = getObjectById(appState(), itemId);
  const { probe_id, heater_ids, delay } = parametersArrayToObject(record?.parameters);
  return {
    name: record?.name ?? "",
    stored: { probe: Number(probe_id), heaters: readHeaterIds(heater_ids), delay: Number(delay) },
    edited: {} as Partial<Components>,
  };
}

/** What a regulation, or a new one, is made of while the user chooses, and the devices to choose from. */
export function useComponents(itemId?: RecordId) {
  const probes = useDevices("KavelaProbe");
  const heaters = useDevices(HEATERS);
  // As it was when the form was opened: what comes in meanwhile mustn't undo the user's choice.
  const [{ name, stored, edited }, setForm] = useState(() => open(itemId));
  const picked = { ...stored, ...edited };
  // What has been deleted since can't stay chosen.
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
    /** The same array until the user chooses other heaters, because the list of heaters starts anew with each array. */
    pickedHeaters: picked.heaters,
    /** `undefined` until everything is chosen. */
    chosen: isComplete ? { probe, heaters: shown.heaters, delay } : undefined,
    edited,
    choose: (choice: Partial<Components>) =>
      setForm((form) => ({ ...form, edited: { ...form.edited, ...choice } })),
    /** Shows what was saved, by other phones too, unless the user has gone on choosing. */
    reopen: () => setForm((form) => (form.edited === edited ? open(itemId) : form)),
  };
}
