import { allTasks, getTaskDescription } from "@/device/tasks/readTasks";
import type { RecordId, StoredObject } from "@/records/types";
import { getCities, getCity, getObjectById } from "@/store/selectors";
import type { RootState } from "@/store/state";

export const getFormerCities = (state: RootState): RecordId[] =>
  getCities(state)
    .slice(0, -1)
    .map(({ id }) => id);

/** The tasks that follow the sun of a former city, or of one that exists no more, whose sun never rises. */
export function getPlansElsewhere(state: RootState): StoredObject[] {
  if (!getCity(state)) return [];
  const former = getFormerCities(state);
  return allTasks(state).filter((task) => {
    const { event, schedulerId } = getTaskDescription(task) ?? {};
    if (!event || schedulerId === undefined) return false;
    return former.includes(Number(schedulerId)) || !getObjectById(state, schedulerId);
  });
}

/** Whether the home has no more than one city, and all plans follow its sun. */
export const isInOneCity = (state: RootState) =>
  getFormerCities(state).length + getPlansElsewhere(state).length === 0;
