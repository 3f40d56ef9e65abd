import { useEffect, useEffectEvent, useMemo } from "react";
import {
  changeProgramme,
  getCurrentTimeProgramAction,
  getHeatingTasks,
  type HeatingWeek,
  readProgramme,
  switchProgramme,
  todayIndex,
} from "@/capabilities/scheduling";
import { tellCommandFailure } from "@/cloud/commands/pursue";
import { getObjectById as findRecord } from "@/cloud/lookups";
import { useCommand } from "@/device/commands/useCommand";
import { useObject } from "@/device/useObject";
import type { RecordId, StoredObject } from "@/records/types";
import { useAppGlobal } from "@/shell/AppContext";
import { tellFailure } from "@/shell/tellFailure";
import { heaterSetIsActivated, setScheduleDatas, updateRuntimeDatas } from "@/store/actions";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getObjectById, getObjectsByTypeName } from "@/store/selectors";
import { readWeek } from "./readWeek";

/** Longest time, in ms, that the tasks of a new programme take to reach the store. */
const REPLACEMENT = 5000;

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

  /** The week, which is read from the tasks when no screen has asked for it before. */
  const getScheduleTasks = () => {
    if (scheduleDatas) return scheduleDatas;
    getFirstTaskActivatedFlag();
    const week = readWeek(itemId, objectDatas);
    dispatch(updateRuntimeDatas(itemId, "scheduleDatas", week));
    return week;
  };

  const isWeekKnown = scheduleDatas !== undefined;
  const readUnknownWeek = useEffectEvent(getScheduleTasks);
  useEffect(() => {
    if (!isWeekKnown) readUnknownWeek();
  }, [isWeekKnown]);

  /** Shows the wish at once, and what the tasks say when the server refuses it. */
  const switchTasks = async (isActivated: boolean) => {
    dispatch(heaterSetIsActivated(itemId, isActivated));
    const outcome = await switchProgramme(itemId, isActivated);
    // A save that was under way has switched the programme on meanwhile.
    if (outcome.status === "ok") dispatch(heaterSetIsActivated(itemId, isActivated));
    if (outcome.status === "error") {
      getFirstTaskActivatedFlag();
      tellCommandFailure(itemId);
    }
    return outcome;
  };
  const showWeek = (week: HeatingWeek) => dispatch(setScheduleDatas(itemId, week));
  const applyPresentMode = (week: HeatingWeek) => {
    const action = getCurrentTimeProgramAction(week);
    if (action) command(action, undefined, { about: "status" });
  };

  const activateTasks = async () => {
    const { status, week } = await switchTasks(true);
    if (status !== "ok") return;
    if (week) showWeek(week);
    else getFirstTaskActivatedFlag();
    applyPresentMode(week ?? getScheduleTasks());
  };

  /** Replaces the programme by what a change makes of it. The device follows at once when the server has taken it. */
  const saveWeek = async (type: string, change: (week: HeatingWeek) => HeatingWeek): Promise<boolean> => {
    const { status, week } = await changeProgramme(itemId, type, change);
    if (status !== "ok") {
      tellFailure();
      return false;
    }
    if (type === "kavela_thermostat") return true;
    dispatch(heaterSetIsActivated(itemId, true));
    applyPresentMode(week);
    return true;
  };

  /** Activates the programme; a device that has none yet gets the week that its screens show. */
  const startProgramme = async (type: string) => {
    const { status, week } = await switchTasks(true);
    if (status !== "ok") return;
    if (week) {
      showWeek(week);
      applyPresentMode(week);
    } else if (!(await saveWeek(type, (shown) => shown))) getFirstTaskActivatedFlag();
  };

  const refreshWeek = async () => {
    const week = await readProgramme(itemId);
    if (week) showWeek(week);
  };

  // Another phone may switch the programme, and the server may refuse what this one wished.
  const firstTask = useFirstTask(itemId);
  const hasTasks = firstTask !== undefined;
  const isFirstTaskActive = isActive(firstTask);
  const followTasks = useEffectEvent(getFirstTaskActivatedFlag);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the tasks are read again when one of these changes
  useEffect(() => {
    if (hasTasks) {
      followTasks();
      return;
    }
    // While a programme is replaced, its tasks are gone before the new ones have come.
    const timer = setTimeout(followTasks, REPLACEMENT);
    return () => clearTimeout(timer);
  }, [hasTasks, isFirstTaskActive]);

  return {
    objectDatas,
    uObject,
    objStatuses: statuses,
    itemRuntimeDatas: runtimeDatas,
    scheduleDatas,
    isActivated: runtimeDatas?.programActivated ?? false,
    /** Another one once the programme has been replaced. */
    programmeId: firstTask?.id,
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
    deactivateTasks: async () => {
      await switchTasks(false);
    },
    startProgramme,
    saveWeek,
    refreshWeek,
  };
}
