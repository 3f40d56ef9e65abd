import { createMultipleScheduleTask, updateObjectFlags } from "@/cloud/builders";
import { succeeded } from "@/cloud/results";
import type { AnyId } from "@/records/types";
import { endLater } from "../inTurn";
import { readUnannounced } from "../readUnannounced";
import { convertWeekToSchedulerActions } from "./heaterTasks";
import type { ReadonlyHeatingWeek } from "./heatingWeek";
import { deleteProgrammeTasks, findProgrammeTasks, type ProgrammeTask, WITHDRAWN } from "./programmeTasks";

interface Replacement {
  objectId: AnyId;
  old: readonly ProgrammeTask[];
  newNames: ReadonlySet<string>;
}

/** Ends a programme: its tasks go, or at least rest until the next save removes them. */
async function withdraw(tasks: readonly ProgrammeTask[]): Promise<boolean> {
  if (await deleteProgrammeTasks(tasks)) return true;
  const answers = await Promise.all(tasks.map(({ id }) => updateObjectFlags(id, WITHDRAWN)));
  return answers.every(succeeded);
}

/**
 * Leaves one of two programmes, the old one if it is still whole; answers whether it is the new one. What the server
 * holds decides: a refusal may stand for a part of the tasks, and a lost answer for anything. Answers nothing as long
 * as both are there.
 */
async function settle({ objectId, old, newNames }: Replacement): Promise<boolean | undefined> {
  const tasks = await findProgrammeTasks(objectId);
  if (!tasks) return undefined;
  const isOld = ({ id }: ProgrammeTask) => old.some((task) => task.id === id);
  const isNew = (task: ProgrammeTask) => !isOld(task) && newNames.has(task.name);
  const isOldWhole = old.every((task) => task.isWithdrawn || tasks.some(({ id }) => id === task.id));
  const isReplaced = !isOldWhole && tasks.filter(isNew).length === newNames.size;
  return (await withdraw(tasks.filter(isReplaced ? isOld : isNew))) ? isReplaced : undefined;
}

/**
 * Puts a week in the place of a device's programme; answers whether it runs now. The old tasks go only once the new
 * ones stand, so whatever the server refuses, one whole programme is left.
 */
export async function replaceProgramme(objectId: AnyId, week: ReadonlyHeatingWeek): Promise<boolean> {
  const old = await findProgrammeTasks(objectId);
  if (!old) return false;
  const actions = convertWeekToSchedulerActions(week, objectId);
  const isCreated = succeeded(await createMultipleScheduleTask(actions));
  if (isCreated && (await deleteProgrammeTasks(old))) {
    readUnannounced();
    return true;
  }
  const newNames = new Set(actions.map(({ oArgs }) => String(oArgs?.[0]?.value)));
  const replacement = { objectId, old, newNames };
  const isReplaced = await settle(replacement);
  if (isReplaced === undefined) endLater(objectId, async () => (await settle(replacement)) !== undefined);
  return isReplaced ?? false;
}
