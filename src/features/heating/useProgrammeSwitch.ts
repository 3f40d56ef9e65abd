import { useMemo } from "react";
import {
  getCurrentTimeProgramAction,
  getHeatingTasks,
  type HeatingWeek,
  switchProgramme,
} from "@/capabilities/scheduling";
import { commandOf } from "@/device/commands/commandOf";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectById, getObjectRuntimeDatas, getObjectsByTypeName } from "@/store/selectors";
import { readWeek } from "./readWeek";

/** Whether a device's weekly programme runs, and what switches it. */
export function useProgrammeSwitch(itemId: RecordId) {
  const command = commandOf({ itemId });
  const record = useAppSelector((state) => getObjectById(state, itemId));
  const wished = useAppSelector((state) => getObjectRuntimeDatas(state, itemId)?.programActivated);
  // Walking all tasks at every change of the store would be dear.
  const allTasks = useAppSelector((state) => getObjectsByTypeName(state, "SchedulerTask"));
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is looked up are the tasks
  const tasks = useMemo(() => getHeatingTasks(itemId), [itemId, allTasks]);
  const firstTask = useAppSelector((state) => getObjectById(state, tasks.ids[0]));

  const applyPresentMode = (week: HeatingWeek) => {
    const action = getCurrentTimeProgramAction(week);
    if (action) command(action, undefined, { about: "status" });
  };
  /** The device follows at once. One without a programme gets the first week, if one is given. */
  const activateTasks = async (first?: HeatingWeek) => {
    if (await switchProgramme(itemId, true, first)) applyPresentMode(readWeek(itemId, record));
  };

  return {
    objectDatas: record,
    tasks,
    isActivated: wished ?? (firstTask !== undefined && !firstTask.flags?.deactivated),
    /** Another one once the programme has been replaced. */
    programmeId: firstTask?.id,
    applyPresentMode,
    activateTasks,
    deactivateTasks: () => switchProgramme(itemId, false),
  };
}
