import { useEffect, useEffectEvent, useMemo } from "react";
import { tellCommandFailure } from "@/cloud/commands/pursue";
import { getObjectById as findRecord } from "@/cloud/lookups";
import { useCommand } from "@/device/commands/useCommand";
import { useObject } from "@/device/useObject";
import {
  convertToSchedule,
  getCurrentTimeProgramAction,
  getHeatingTasks,
  type HeatingWeek,
  todayIndex,
} from "@/features/scheduling";
import type { RecordId, StoredObject } from "@/records/types";
import { useAppGlobal } from "@/shell/AppContext";
import { heaterSetIsActivated, setTaskDeactivatedFlag, updateRuntimeDatas } from "@/store/actions";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getObjectById, getObjectsByTypeName } from "@/store/selectors";
import { defaultWeek } from "./defaultWeek";

const isActive = (task: StoredObject | undefined) => task !== undefined && !task.flags?.deactivated;

/** The task that tells whether the programme runs. Walking all tasks at every change of the store would be dear. */
function useFirstTask(itemId: RecordId) {
  const tasks = useAppSelector((state) => getObjectsByTypeName(state, "SchedulerTask"));
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is looked up are the tasks
  const firstId = useMemo(() => getHeatingTasks(itemId).ids[0], [itemId, tasks]);
  return useAppSelector((state) => getObjectById(state, firstId));
}

/** A device's heating programme: its week, whether it runs, and what switches it on and off. */
export function useHeater(itemId: RecordId) {
  const dispatch = useAppDispatch();
  const { getObjectMapped } = useAppGlobal();
  const uObject = useObject(itemId);
  const { objectDatas, runtimeDatas, statuses, activeStatusesImages } = uObject;
  const command = useCommand(uObject);
  const scheduleDatas = runtimeDatas?.scheduleDatas as HeatingWeek | undefined;

  const getFirstTaskActivatedFlag = () => {
    const isActivated = isActive(findRecord(getHeatingTasks(itemId).ids[0]));
    dispatch(heaterSetIsActivated(itemId, isActivated));
    return isActivated;
  };
  const readTasks = () => {
    getFirstTaskActivatedFlag();
    return getHeatingTasks(itemId);
  };
  const getMyHeatingTaskIds = () => readTasks().ids;

  const getScheduleTasks = () => {
    if (scheduleDatas) return scheduleDatas;
    const { descriptions } = readTasks();
    const week = descriptions.length
      ? convertToSchedule(itemId, descriptions)
      : defaultWeek(objectDatas ?? {});
    dispatch(updateRuntimeDatas(itemId, "scheduleDatas", week));
    return week;
  };

  const switchTasks = async (isActivated: boolean) => {
    const ids = getMyHeatingTaskIds();
    const isTaken = dispatch(setTaskDeactivatedFlag(itemId, ids, !isActivated));
    dispatch(heaterSetIsActivated(itemId, isActivated && ids.length > 0));
    if (!(await isTaken)) tellCommandFailure(itemId);
  };
  const activateTasks = () => {
    const switching = switchTasks(true);
    // The stored week may be older than the tasks: another phone may have changed them.
    const { descriptions } = getHeatingTasks(itemId);
    const week = descriptions.length ? convertToSchedule(itemId, descriptions) : scheduleDatas;
    const action = week && getCurrentTimeProgramAction(week);
    if (action) command(action, undefined, { about: "status" });
    return switching;
  };

  // Another phone may switch the programme, and the server may refuse what this one wished.
  const isFirstTaskActive = isActive(useFirstTask(itemId));
  const followTasks = useEffectEvent(getFirstTaskActivatedFlag);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the tasks are read again when this changes
  useEffect(() => {
    followTasks();
  }, [isFirstTaskActive]);

  return {
    objectDatas,
    uObject,
    objStatuses: statuses,
    itemRuntimeDatas: runtimeDatas,
    scheduleDatas,
    isActivated: runtimeDatas?.programActivated ?? false,
    heaterType: runtimeDatas?.disguiseType ?? getObjectMapped(objectDatas?.typeName ?? ""),
    currentDay: todayIndex(),
    activeStatusesImages,
    /** The tasks' descriptions, or another field of theirs. */
    getMyHeatingTasks: ({ type }: { type?: keyof StoredObject } = {}) => {
      const { ids, descriptions } = readTasks();
      return type ? ids.map((id) => findRecord(id)?.[type]) : descriptions;
    },
    getMyHeatingTaskIds,
    getFirstTaskActivatedFlag,
    getScheduleTasks,
    activateTasks,
    deactivateTasks: () => switchTasks(false),
  };
}
