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
  const heaters = devicesOf(state, "KavelaHeater,KavelaBoiler,KavelaPlugIn");
  return {
    probes,
    heaters,
    name: record?.name ?? "",
    // What has been deleted since can't stay chosen.
    probe: probes.find(({ id }) => id === Number(probe_id))?.id,
    chosenHeaters: readHeaterIds(heater_ids).filter((id) => getObjectById(state, id)),
    delay: thermostatDelayOptions.find(({ id }) => id === Number(delay))?.id,
  };
}

/** What a regulation, or a new one, is made of while the user chooses, and what there is to choose from. */
export function useComponents(itemId?: RecordId) {
  // As they were when the form was opened: what comes in meanwhile mustn't undo the user's choice.
  const [opened] = useState(() => read(appState(), itemId));
  const [probe, setProbe] = useState(opened.probe);
  const [chosenHeaters, setHeaters] = useState(opened.chosenHeaters);
  const [delay, setDelay] = useState(opened.delay);
  const isComplete = probe !== undefined && delay !== undefined && chosenHeaters.length > 0;
  /** Missing while a choice does. */
  const chosen: Components | undefined = isComplete ? { probe, heaters: chosenHeaters, delay } : undefined;
  return { ...opened, probe, setProbe, chosenHeaters, setHeaters, delay, setDelay, chosen };
}
