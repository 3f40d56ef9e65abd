import type { AnyId } from "@/records/types";
import { inTurn } from "../inTurn";
import { convertToSchedule } from "./heaterTasks";
import type { HeatingWeek } from "./heatingWeek";
import { findProgrammeTasks, showProgrammeTasks } from "./programmeTasks";

/**
 * The week that the server runs for a device, which another phone may have changed: without a day when it runs none,
 * and nothing when it doesn't say.
 */
export async function findProgramme(objectId: AnyId): Promise<HeatingWeek | undefined> {
  const tasks = (await findProgrammeTasks(objectId))?.filter((task) => !task.isWithdrawn);
  if (!tasks) return undefined;
  showProgrammeTasks(objectId, tasks);
  if (!tasks.length) return [];
  return convertToSchedule(
    objectId,
    tasks.map(({ description }) => description),
  );
}

/** The same, once the changes that are on their way have ended. */
export const readProgramme = (objectId: AnyId) => inTurn(objectId, () => findProgramme(objectId));
