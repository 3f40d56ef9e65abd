import { allTasks, getTaskDescription } from "@/device/tasks/readTasks";
import { deviceOfTask } from "@/records/taskDescription";
import type { RecordId, StoredObject } from "@/records/types";
import { getObjectById } from "@/store/selectors";
import type { RootState } from "@/store/state";

/** Returns the tasks that follow the sun of certain cities, without those whose device the home no longer has. */
const getSunPlans = (state: RootState, isMeant: (city: RecordId) => boolean): StoredObject[] =>
  allTasks(state).filter((task) => {
    const { event, schedulerId } = getTaskDescription(task) ?? {};
    if (!event || schedulerId === undefined || !isMeant(Number(schedulerId))) return false;
    return getObjectById(state, deviceOfTask(task.name)) !== undefined;
  });

/** The tasks that follow the sun of a city. */
export const getPlansOf = (state: RootState, city: RecordId) => getSunPlans(state, (id) => id === city);

/** The tasks whose city is gone: they never run. */
export const getLostPlans = (state: RootState) => getSunPlans(state, (id) => !getObjectById(state, id));
