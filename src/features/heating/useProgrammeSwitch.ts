import { useMemo } from "react";
import {
  getCurrentTimeProgramAction,
  getHeatingTasks,
  type HeatingWeek,
  switchProgramme,
} from "@/capabilities/scheduling";
import { watchWishes } from "@/cloud/commands/sendInTurn";
import { commandOf } from "@/device/commands/commandOf";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { useAppSelector } from "@/store/hooks";
import {
  getObjectById,
  getObjectRuntimeDatas,
  getObjectsByTypeName,
  getWidgetReference,
} from "@/store/selectors";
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

  /** Has the device follow a week as soon as that is saved, unless somebody has told it something else meanwhile. */
  const follow = async (saving: Promise<HeatingWeek | undefined>) => {
    const shownStatus = () => getWidgetReference(appState(), itemId)?.statusDictionary.status;
    const before = shownStatus();
    const hasNewWish = watchWishes({ id: itemId, about: "status" });
    const week = await saving;
    const action = week && getCurrentTimeProgramAction(week);
    if (!action || hasNewWish() || shownStatus() !== before) return;
    command(action, undefined, { about: "status" });
  };
  /** One without a programme gets the first week, if one is given. */
  const activateTasks = (first?: HeatingWeek) =>
    follow(
      switchProgramme(itemId, true, first).then((isOn) => (isOn ? readWeek(itemId, record) : undefined)),
    );

  return {
    objectDatas: record,
    tasks,
    isActivated: wished ?? (firstTask !== undefined && !firstTask.flags?.deactivated),
    /** Another one once the programme has been replaced. */
    programmeId: firstTask?.id,
    follow,
    activateTasks,
    deactivateTasks: () => switchProgramme(itemId, false),
  };
}
