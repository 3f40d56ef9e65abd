import type { AnyId } from "@/records/types";
import { inTurn } from "@/timing";
import { convertToSchedule } from "./heaterTasks";
import type { HeatingWeek } from "./heatingWeek";
import { programmeAim, programmeOf } from "./programmeAim";

/**
 * The week that the server runs for a device, which another phone may have changed, once the changes that are on their
 * way have ended: without a day when it runs none, and nothing when it doesn't say.
 */
export function readProgramme(objectId: AnyId): Promise<HeatingWeek | undefined> {
  const programme = programmeOf(objectId);
  return inTurn(programme.subject, async () => {
    const tasks = await programmeAim.read(programme);
    return tasks?.length ? convertToSchedule(objectId, tasks) : tasks && [];
  });
}
