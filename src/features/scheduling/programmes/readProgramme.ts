import type { AnyId } from "@/records/types";
import { inTurn } from "../inTurn";
import { convertToSchedule } from "./heaterTasks";
import type { HeatingWeek } from "./heatingWeek";
import { findProgrammeTasks } from "./programmeTasks";

/** The week that the server runs for a device, which another phone may have changed; nothing when it runs none. */
export const readProgramme = (objectId: AnyId): Promise<HeatingWeek | undefined> =>
  inTurn(objectId, async () => {
    const tasks = (await findProgrammeTasks(objectId))?.filter((task) => !task.isWithdrawn);
    if (!tasks?.length) return undefined;
    return convertToSchedule(
      objectId,
      tasks.map(({ description }) => description),
    );
  });
