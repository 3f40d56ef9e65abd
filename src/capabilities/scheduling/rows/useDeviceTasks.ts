import { useMemo } from "react";
import { shallowEqual } from "react-redux";
import type { TaskSlot } from "@/device/tasks/plan";
import { allTasks, getObjectSchedulerTasks, type TaskDescriptor } from "@/device/tasks/readTasks";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import type { RootState } from "@/store/state";

/** Task names end in the id of the device that they act on. */
const tasksOf = (state: RootState, itemId: RecordId) =>
  allTasks(state).filter(({ name }) => name.endsWith(`-${itemId}`));

/** A device's tasks by name, kept up to date with the store. */
export function useDeviceTasks(itemId: RecordId, slots: readonly TaskSlot[]) {
  const records = useAppSelector((state) => tasksOf(state, itemId), shallowEqual);
  return useMemo(() => {
    const descriptors = slots.map(({ type, name }): TaskDescriptor => [type, name, itemId]);
    return getObjectSchedulerTasks(descriptors, records);
  }, [records, itemId, slots]);
}
