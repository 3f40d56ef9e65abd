import { useState } from "react";
import { parametersArrayToObject } from "@/records/parametersArrayToObject";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById, getObjectsByTypeName } from "@/store/selectors";
import type { RootState } from "@/store/state";
import type { SelectOption } from "@/ui";
import { readHeaterIds, thermostatDelayOptions } from "../regulationParameters";
import type { Components } from "./updateRegulation";

/** A group regulates nothing, and can't be regulated. */
const devicesOf = (state: RootState, typeNames: string): SelectOption<RecordId>[] =>
  getObjectsByTypeName(state, typeNames).flatMap((id) => {
    const device = getObjectById(state, id);
    return device && !device.uniType ? [{ id, item: device.name }] : [];
  });

function read(state: RootState, itemId?: RecordId) {
  const record = getObjectById(state, itemId);
  const { probe_id, heater_ids, delay } = parametersArrayToObject(record?.parameters);
  const probes = devicesOf(state, "KavelaProbe");
  const storedHeaters = readHeaterIds(heater_ids);
  return {
    probes,
    heaters: devicesOf(state, "KavelaHeater,KavelaBoiler,KavelaPlugIn"),
    name: record?.name ?? "",
    storedHeaters,
    // What has been deleted since can't stay chosen.
    components: {
      probe: probes.find(({ id }) => id === Number(probe_id))?.id,
      heaters: storedHeaters.filter((id) => getObjectById(state, id)),
      delay: thermostatDelayOptions.find(({ id }) => id === Number(delay))?.id,
    },
  };
}

const open = (itemId?: RecordId) => ({
  opened: read(appState(), itemId),
  edited: {} as Partial<Components>,
});

/** What a regulation, or a new one, is made of while the user chooses, and what there is to choose from. */
export function useComponents(itemId?: RecordId) {
  // As they were when the form was opened: what comes in meanwhile mustn't undo the user's choice.
  const [{ opened, edited }, setForm] = useState(() => open(itemId));
  const { probe, heaters, delay } = { ...opened.components, ...edited };
  const isComplete = probe !== undefined && delay !== undefined && heaters.length > 0;
  return {
    ...opened,
    shown: { probe, heaters, delay },
    /** Missing while a choice does. */
    chosen: isComplete ? { probe, heaters, delay } : undefined,
    edited,
    choose: (choice: Partial<Components>) =>
      setForm((form) => ({ ...form, edited: { ...form.edited, ...choice } })),
    /** Shows what was saved, by other phones too, unless the user has gone on choosing. */
    reopen: () => setForm((form) => (form.edited === edited ? open(itemId) : form)),
  };
}
