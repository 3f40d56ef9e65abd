import { pursueAim } from "@/cloud/aims/pursueAim";
import { buildTaskDate } from "@/device/tasks/date";
import type { SaveOutcome, ScriptAction, TimeSelection } from "@/device/tasks/types";
import { endOfDelay } from "@/records/delay";
import type { AnyId } from "@/records/types";
import { cloudNow } from "@/timing";
import { type PlannedTask, taskAim } from "./taskAim";

function planTime(selection: TimeSelection | string, days: readonly AnyId[]): PlannedTask | undefined {
  if (typeof selection === "object" && "event" in selection) {
    const { event, offset, weatherId } = selection;
    return weatherId ? { date: days.join(","), event, offset, weatherId } : undefined;
  }
  const time = typeof selection === "string" ? selection : selection.time;
  const date = buildTaskDate(time || "00:00", days);
  return { date, end: endOfDelay(date, cloudNow()) };
}

/**
 * Creates or replaces a device's task. If `days` holds seven zeros, or nothing, the task runs once. Saving a task that
 * is off switches it on, as with an alarm clock.
 */
export async function saveOptions(
  objectId: AnyId,
  taskName: string,
  selection: TimeSelection | string,
  days: readonly AnyId[],
  script: ScriptAction[],
): Promise<SaveOutcome> {
  const time = planTime(selection, days);
  if (!time) return { status: "error" };
  // A delay that is saved again starts again, even if nothing in it has changed.
  const replace = ({ id }: PlannedTask) => ({ ...time, script, replaced: id, madeAt: cloudNow() });
  const isSaved = await pursueAim(taskAim, Number(objectId), replace, { subject: taskName });
  return { status: isSaved ? "ok" : "error" };
}
