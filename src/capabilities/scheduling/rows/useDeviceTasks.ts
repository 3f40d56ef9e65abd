import { useEffect, useReducer } from "react";
import { shallowEqual } from "react-redux";
import type { TaskSlot } from "@/device/tasks/plan";
import { allTasks, getObjectSchedulerTasks, type TaskDescriptor } from "@/device/tasks/readTasks";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import type { RootState } from "@/store/state";
import { cloudNow } from "@/timing";

/** No timer of a phone runs for longer than some weeks: a later moment would seem to have come at once. */
const LONGEST_WAIT = 24 * 60 * 60_000;

/** Task names end in the id of the device that they act on. */
const tasksOf = (state: RootState, itemId: RecordId) =>
  allTasks(state).filter(({ name }) => name.endsWith(`-${itemId}`));

/** A device's tasks by name, kept up to date with the store and the time. */
export function useDeviceTasks(itemId: RecordId, slots: readonly TaskSlot[]) {
  const records = useAppSelector((state) => tasksOf(state, itemId), shallowEqual);
  const descriptors = slots.map(({ type, name }): TaskDescriptor => [type, name, itemId]);
  const tasks = getObjectSchedulerTasks(descriptors, records);

  const [, readAgain] = useReducer((times: number) => times + 1, 0);
  const nextEnd = Math.min(...Object.values(tasks).map(({ endsAt }) => endsAt ?? Number.POSITIVE_INFINITY));
  useEffect(() => {
    if (nextEnd === Number.POSITIVE_INFINITY) return;
    const timer = setTimeout(readAgain, Math.min(nextEnd - cloudNow(), LONGEST_WAIT));
    return () => clearTimeout(timer);
  });
  return tasks;
}
