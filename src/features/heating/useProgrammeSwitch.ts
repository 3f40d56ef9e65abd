import { useMemo } from "react";
import { type HeatingTasks, heatersIn, plansOf, switchProgramme } from "@/capabilities/scheduling";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectById, getObjectRuntimeDatas, getObjectsByTypeName } from "@/store/selectors";
import type { RootState } from "@/store/state";
import { readWeek } from "./readWeek";

interface PlannedHeater {
  id: RecordId;
  plans: readonly HeatingTasks[];
}

const NO_PLAN: HeatingTasks = { ids: [], descriptions: [] };

/** The first task tells for all. */
function isRunning(state: RootState, { ids }: HeatingTasks): boolean {
  const first = getObjectById(state, ids[0]);
  return first !== undefined && !first.flags?.deactivated;
}

const isFollowing = (state: RootState, { id, plans }: PlannedHeater) =>
  getObjectRuntimeDatas(state, id)?.programActivated ?? plans.some((plan) => isRunning(state, plan));

/** What is shown of heaters: what the first of them follows that follows any, or else what one of them could follow. */
function shownPlan(state: RootState, heaters: readonly PlannedHeater[]): HeatingTasks {
  const followers = heaters.filter((heater) => isFollowing(state, heater));
  const plans = [...followers, ...heaters].flatMap((heater) => heater.plans);
  return plans.find((plan) => isRunning(state, plan)) ?? plans[0] ?? NO_PLAN;
}

/** Whether a device's weekly programme runs, and what switches it. A group's is that of its heaters. */
export function useProgrammeSwitch(itemId: RecordId) {
  const record = useAppSelector((state) => getObjectById(state, itemId));
  // Walking all tasks at every change of the store would be dear.
  const allTasks = useAppSelector((state) => getObjectsByTypeName(state, "SchedulerTask"));
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is looked up are the members and the tasks
  const heaters = useMemo(
    () => heatersIn(itemId).map((id) => ({ id, plans: plansOf(id) })),
    [itemId, record?.components, allTasks],
  );
  const tasks = useAppSelector((state) => shownPlan(state, heaters));

  return {
    objectDatas: record,
    tasks,
    isActivated: useAppSelector((state) => heaters.some((heater) => isFollowing(state, heater))),
    /** Another one once the programme has been replaced. */
    programmeId: tasks.ids[0],
    /** Those without a programme get the one that is shown. */
    activateTasks: () => switchProgramme(itemId, true, readWeek(itemId, record, tasks)),
    deactivateTasks: () => switchProgramme(itemId, false),
  };
}
