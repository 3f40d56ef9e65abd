import { createMultipleScheduleTask, updateObjectFlags } from "@/cloud/builders";
import { readingTogether } from "@/cloud/loading/loadingQueue";
import { succeeded } from "@/cloud/results";
import type { AnyId } from "@/records/types";
import { endLater } from "../inTurn";
import { convertWeekToSchedulerActions } from "./heaterTasks";
import type { ReadonlyHeatingWeek } from "./heatingWeek";
import {
  deleteProgrammeTasks,
  findProgrammeTasks,
  type ProgrammeTask,
  showProgrammeTasks,
  WITHDRAWN,
} from "./programmeTasks";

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
  const [kept, ended] = isReplaced ? [isNew, isOld] : [isOld, isNew];
  if (!(await withdraw(tasks.filter(ended)))) return undefined;
  showProgrammeTasks(objectId, tasks.filter(kept));
  return isReplaced;
}

/**
 * Puts a week in the place of a device's programme; answers whether it runs now. The old tasks go only once the new
 * ones stand, so whatever the server refuses, one whole programme is left.
 */
export async function replaceProgramme(objectId: AnyId, week: ReadonlyHeatingWeek): Promise<boolean> {
  const old = await findProgrammeTasks(objectId);
  if (!old) return false;
  const actions = convertWeekToSchedulerActions(week, objectId);
  const newNames = new Set(actions.map(({ oArgs }) => String(oArgs?.[0]?.value)));
  const isCreated = await readingTogether(async () => {
    const answer = await createMultipleScheduleTask(actions);
    const tasks = succeeded(answer) ? await findProgrammeTasks(objectId) : undefined;
    const created = tasks?.filter(({ name }) => newNames.has(name));
    if (created) showProgrammeTasks(objectId, created);
    return succeeded(answer);
  });
  if (isCreated && (await deleteProgrammeTasks(old))) return true;
  const replacement = { objectId, old, newNames };
  const isReplaced = await settle(replacement);
  if (isReplaced === undefined) endLater(objectId, async () => (await settle(replacement)) !== undefined);
  return isReplaced ?? false;
}
