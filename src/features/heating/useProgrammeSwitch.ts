import { useMemo } from "react";
import { type HeatingTasks, heatersInGroup, programmesOf, switchProgramme } from "@/capabilities/scheduling";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectById, getObjectRuntimeDatas, getObjectsByTypeName } from "@/store/selectors";
import type { RootState } from "@/store/state";
import { readWeek } from "./readWeek";

interface ProgrammedHeater {
  id: RecordId;
  programmes: readonly HeatingTasks[];
}

const NO_PROGRAMME: HeatingTasks = { ids: [], descriptions: [] };

/** Whether a programme runs. Its first task tells, because all of them are switched together. */
function isRunning(state: RootState, { ids }: HeatingTasks): boolean {
  const first = getObjectById(state, ids[0]);
  return first !== undefined && !first.flags?.deactivated;
}

const isFollowing = (state: RootState, { id, programmes }: ProgrammedHeater) =>
  getObjectRuntimeDatas(state, id)?.programActivated ??
  programmes.some((programme) => isRunning(state, programme));

/** The running programme of the first heater that follows one; otherwise any stored one. */
function shownProgramme(state: RootState, heaters: readonly ProgrammedHeater[]): HeatingTasks {
  const followers = heaters.filter((heater) => isFollowing(state, heater));
  const programmes = [...followers, ...heaters].flatMap((heater) => heater.programmes);
  return programmes.find((programme) => isRunning(state, programme)) ?? programmes[0] ?? NO_PROGRAMME;
}

/**
 * Whether a device's weekly programme runs, and functions to switch it. For a group, these are its heaters' programmes.
 */
export function useProgrammeSwitch(itemId: RecordId) {
  const record = useAppSelector((state) => getObjectById(state, itemId));
  // Makes the look-ups below run only when the tasks change. At each change of the store, they would be slow.
  const allTasks = useAppSelector((state) => getObjectsByTypeName(state, "SchedulerTask"));
  // biome-ignore lint/correctness/useExhaustiveDependencies: both look-ups depend on the members and the tasks
  const heaters = useMemo(
    () => heatersInGroup(itemId).map((id) => ({ id, programmes: programmesOf(id) })),
    [itemId, record?.components, allTasks],
  );
  const tasks = useAppSelector((state) => shownProgramme(state, heaters));

  return {
    objectDatas: record,
    tasks,
    isActivated: useAppSelector((state) => heaters.some((heater) => isFollowing(state, heater))),
    /** Changes once the programme has been replaced. */
    programmeId: tasks.ids[0],
    /** Heaters without a programme get the one that is shown. */
    activateTasks: () => switchProgramme(itemId, true, readWeek(itemId, record, tasks)),
    deactivateTasks: () => switchProgramme(itemId, false),
  };
}
