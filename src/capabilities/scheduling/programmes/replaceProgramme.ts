import { createMultipleScheduleTask, updateObjectFlags } from "@/cloud/builders";
import { readingTogether } from "@/cloud/loading/loadingQueue";
import { codeOf, succeeded } from "@/cloud/results";
import type { AnyId } from "@/records/types";
import { endLater } from "../inTurn";
import { awaitLateTasks } from "../lateTasks";
import { dropRepair, keepRepair, type ProgrammeRepair } from "../repairs";
import { convertWeekToSchedulerActions } from "./heaterTasks";
import type { ReadonlyHeatingWeek } from "./heatingWeek";
import {
  deleteProgrammeTasks,
  findProgrammeTasks,
  type ProgrammeTask,
  showProgrammeTasks,
  WITHDRAWN,
} from "./programmeTasks";

/** Ends a programme: its tasks go, or at least rest until the next save removes them. */
async function withdraw(tasks: readonly ProgrammeTask[]): Promise<boolean> {
  if (await deleteProgrammeTasks(tasks)) return true;
  const answers = await Promise.all(tasks.map(({ id }) => updateObjectFlags(id, WITHDRAWN)));
  return answers.every(succeeded);
}

/**
 * Leaves one of two programmes, the new one if it is whole: the old one's deletion may still be on its way, and would
 * leave none. Answers whether it is the new one. What the server holds decides: a refusal may stand for a part of the
 * tasks, and a lost answer for anything. Answers nothing as long as both are there.
 */
async function settle(repair: ProgrammeRepair): Promise<boolean | undefined> {
  const { objectId, old, newNames } = repair;
  const tasks = await findProgrammeTasks(objectId);
  if (!tasks) return undefined;
  const isOld = ({ id }: ProgrammeTask) => old.some((task) => task.id === id);
  const isNew = (task: ProgrammeTask) => !isOld(task) && newNames.includes(task.name);
  const isReplaced = tasks.filter(isNew).length === newNames.length;
  const [kept, ended] = isReplaced ? [isNew, isOld] : [isOld, isNew];
  if (!(await withdraw(tasks.filter(ended)))) return undefined;
  showProgrammeTasks(objectId, tasks.filter(kept));
  if (!isReplaced && !repair.isAnswered) await awaitLateTasks({ objectId, taskNames: newNames });
  await dropRepair(objectId);
  return isReplaced;
}

/** Ends a save that was cut short, unless somebody has saved since; answers whether nothing is left to do. */
export async function repairProgramme(repair: ProgrammeRepair): Promise<boolean> {
  const tasks = await findProgrammeTasks(repair.objectId);
  if (!tasks) return false;
  const isKnown = ({ id, name }: ProgrammeTask) =>
    repair.newNames.includes(name) || repair.old.some((task) => task.id === id);
  return !tasks.every(isKnown) || (await settle(repair)) !== undefined;
}

/**
 * Puts a week in the place of a device's programme; answers whether it runs now. The old tasks go only once the new
 * ones stand, so whatever the server refuses, one whole programme is left.
 */
export async function replaceProgramme(objectId: AnyId, week: ReadonlyHeatingWeek): Promise<boolean> {
  const old = await findProgrammeTasks(objectId);
  if (!old) return false;
  const actions = convertWeekToSchedulerActions(week, objectId);
  const newNames = actions.map(({ oArgs }) => String(oArgs?.[0]?.value));
  const repair: ProgrammeRepair = {
    kind: "programme",
    objectId,
    old: old.map(({ id }) => ({ id })),
    newNames,
  };
  await keepRepair(objectId, repair);
  const isCreated = await readingTogether(async () => {
    const answer = await createMultipleScheduleTask(actions);
    repair.isAnswered = codeOf(answer) !== -1;
    const tasks = succeeded(answer) ? await findProgrammeTasks(objectId) : undefined;
    const created = tasks?.filter(({ name }) => newNames.includes(name));
    if (created?.length === newNames.length) showProgrammeTasks(objectId, created);
    return succeeded(answer);
  });
  if (isCreated && (await deleteProgrammeTasks(old))) {
    await dropRepair(objectId);
    return true;
  }
  const isReplaced = await settle(repair);
  if (isReplaced === undefined) endLater(objectId, () => repairProgramme(repair));
  return isReplaced ?? false;
}
