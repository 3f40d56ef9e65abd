import { readInTurn } from "@/cloud/aims/pursueAim";
import type { RecordId } from "@/records/types";
import { convertToSchedule } from "./heaterTasks";
import type { HeatingWeek } from "./heatingWeek";
import { programmeAim } from "./programmeAim";

/**
 * The week that the server runs for a device, which another phone may have changed: without a day when it runs none, and
 * nothing when it doesn't say.
 */
export async function readProgramme(objectId: RecordId): Promise<HeatingWeek | undefined> {
  const tasks = (await readInTurn(programmeAim, objectId))?.tasks;
  return tasks?.length ? convertToSchedule(objectId, tasks) : tasks && [];
}
