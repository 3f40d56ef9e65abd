import { Api } from "@/cloud/Api";
import { answerOf, removeRecords } from "@/cloud/aims/recordAims";
import type { AimAnswer, AimKind } from "@/cloud/aims/types";
import type { RecordId } from "@/records/types";
import { switchTask } from "../tasks/switchTask";
import { isOn, newestProgramme, type ProgrammeTask, switched, toSchedulerActions } from "./heaterTasks";
import { findProgramme, type Programme } from "./programmeTasks";

type Tasks = readonly ProgrammeTask[];

const idsOf = (tasks: Tasks) => tasks.flatMap(({ id }) => id ?? []);

const isSameWeek = (one: Tasks, other: Tasks) => {
  const [week, otherWeek] = [one, other].map((tasks) =>
    tasks.map(({ date, action }) => `${date} ${action}`).sort(),
  );
  return JSON.stringify(week) === JSON.stringify(otherWeek);
};

const isMixed = (tasks: Tasks) => isOn(tasks) && !tasks.every(({ isActivated }) => isActivated);

/** Answers what the server has by then, if that is what was to be created: an answer may be lost. */
async function create(device: RecordId, tasks: Tasks): Promise<{ answer: AimAnswer; present?: Tasks }> {
  const answer = answerOf(await Api.createMultipleScheduleTask(toSchedulerActions(device, tasks)));
  const present = (await findProgramme(device))?.tasks;
  const isCreated = answer === "done" || (present && isSameWeek(newestProgramme(present), tasks));
  return { answer, present: isCreated ? present : undefined };
}

async function remove(ids: RecordId[]) {
  if (ids.length === 0) return;
  // One by one where the server refuses them together: another phone may have deleted some.
  if ((await removeRecords(ids)) === "refused") await Promise.all(ids.map(Api.deleteObject));
}

/** Switches one task after the other, up to the first failure. */
async function activate(tasks: Tasks, isActivated: boolean): Promise<AimAnswer> {
  for (const task of tasks) {
    if (task.id === undefined || task.isActivated === isActivated) continue;
    const answer = await switchTask(task.id, isActivated);
    if (answer !== "done") return answer;
  }
  return "done";
}

/** A device's weekly programme, which its tasks make, switched on or off. */
export const programmeAim: AimKind<Programme> = {
  name: "programme",
  read: ({ device }) => findProgramme(device),

  /**
   * The old tasks go once the new ones stand, and only those that are older than the newest programme: of phones that
   * save at the same time, one leaves a whole programme.
   */
  async write({ device, wanted: { tasks } }, held) {
    let present = held.tasks;
    let mayArrive = false;
    if (tasks.length && !isSameWeek(newestProgramme(present), tasks)) {
      const created = await Api.readingTogether(() => create(device, tasks));
      if (!created.present) return created.answer;
      present = created.present;
      mayArrive = created.answer === "unanswered";
    }
    const programme = tasks.length ? newestProgramme(present) : [];
    if (isSameWeek(programme, tasks)) {
      const answer = await activate(programme, isOn(tasks));
      if (answer !== "done") return answer;
    }
    // What is left of them is half, and goes later.
    await remove(idsOf(present.filter((task) => !programme.includes(task))));
    return mayArrive ? "unanswered" : "done";
  },

  isSame: ({ tasks: held }, { tasks }) =>
    isSameWeek(held, tasks) && isOn(held) === isOn(tasks) && !isMixed(held) && !isMixed(tasks),

  wholeOf(held, last = held) {
    // Whoever makes a regulation of a device deletes its programme.
    if (held.tasks.length === 0) return held.isRegulated ? held : last;
    const programme = newestProgramme(held.tasks);
    // What was written anew runs until it is switched off, too.
    const known = isOn(last.tasks) ? [] : idsOf(last.tasks);
    const isWrittenAnew =
      known.length > 0 &&
      isSameWeek(programme, last.tasks) &&
      !programme.some(({ id = 0 }) => known.includes(id));
    const isActivated = isOn(isMixed(programme) || isWrittenAnew ? last.tasks : programme);
    return { ...held, tasks: switched(programme, isActivated) };
  },
};
