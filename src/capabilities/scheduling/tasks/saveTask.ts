import { pursueAim } from "@/cloud/aims/pursueAim";
import type { SchedulerTaskRequest as TaskCreation } from "@/cloud/builders/schedulerTasks";
import { cloudNow } from "@/cloud/cloudClock";
import { buildTaskDate } from "@/device/tasks/date";
import type { SaveOutcome, ScriptAction, TimeSelection } from "@/device/tasks/types";
import { endOfDelay } from "@/records/delay";
import type { AnyId } from "@/records/types";
import { taskAim } from "./taskAim";

export interface SchedulerTaskRequest extends Omit<TaskCreation, "scenario" | "scenarioName"> {
  objectId: AnyId;
  scriptActions: ScriptAction[];
}

/** A delay that is saved once more starts anew, though nothing in it has changed. */
function saveTask({ objectId, taskName, scriptActions, ...time }: SchedulerTaskRequest): Promise<boolean> {
  const end = time.date.startsWith("+") ? endOfDelay(time.date, cloudNow()) : undefined;
  return pursueAim(taskAim, {
    subject: taskName,
    device: Number(objectId),
    want: ({ id }) => ({ ...time, end, script: scriptActions, replaced: id }),
  });
}

/** Saves tasks side by side, one of the same name after the other; answers of each whether it is saved. */
export const setObjectSchedulerTasks = (requests: readonly SchedulerTaskRequest[]) =>
  Promise.all(requests.map(saveTask));

/** Creates or replaces a device's task. Seven zeros, or no days at all, make it run once. */
export async function saveOptions(
  objectId: AnyId,
  taskName: string,
  selection: TimeSelection | string,
  days: readonly AnyId[],
  scriptActions: ScriptAction[],
): Promise<SaveOutcome> {
  const task = { objectId, taskName, scriptActions };
  let request: SchedulerTaskRequest;
  if (typeof selection === "object" && "event" in selection) {
    const { event, offset, weatherId } = selection;
    if (weatherId === undefined || weatherId === null) return { status: "error" };
    request = { ...task, date: days.join(","), weatherId, event, offset };
  } else {
    const time = typeof selection === "string" ? selection : selection.time;
    request = { ...task, date: buildTaskDate(time || "00:00", days) };
  }
  const [isSaved] = await setObjectSchedulerTasks([request]);
  return { status: isSaved ? "ok" : "error" };
}
