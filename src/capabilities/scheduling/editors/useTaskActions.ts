import { useState } from "react";
import { findEntry } from "@/config/findEntry";
import { deviceTables } from "@/device/deviceTables";
import { getTaskDescription } from "@/device/tasks/readTasks";
import type { RecordId, StoredObject } from "@/records/types";
import { useAppGlobal } from "@/shell/AppContext";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";
import { initSwitches, onSwitchToggle } from "../tasks/switches";
import { toScript } from "./toScript";

/** What a task shall do to its device. The editor starts with what it does now. */
export function useTaskActions(itemId: RecordId, task?: StoredObject, associatedAction?: string) {
  const { getObjectMapped } = useAppGlobal();
  const type = useAppSelector((state) => {
    const device = getObjectById(state, itemId);
    return device?.uniType ?? device?.typeName ?? "";
  });
  // Chosen only once, so that the editor stays as it is when the device is deleted elsewhere.
  // A device that is shown as a light or a shutter is planned as one.
  const [actions] = useState(() => findEntry(deviceTables.taskPlans, type, getObjectMapped(type)));
  const [switches, setSwitches] = useState(() =>
    initSwitches(task && getTaskDescription(task)?.scenarioId, actions?.switches ?? {}),
  );
  const action = actions && Object.keys(switches).length === 0 ? associatedAction : undefined;
  return {
    actions,
    switches,
    action,
    toggle: (key: string) => setSwitches((current) => onSwitchToggle(key, current)),
    script: () => toScript(itemId, switches, action),
  };
}

export type ChosenActions = ReturnType<typeof useTaskActions>;
