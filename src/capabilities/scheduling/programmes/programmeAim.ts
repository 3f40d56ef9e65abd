import { Api } from "@/cloud/Api";
import { answerOf } from "@/cloud/aims/recordAims";
import type { Aim, AimAnswer, AimKind, PartialAnswer } from "@/cloud/aims/types";
import { codeOf, succeeded } from "@/cloud/results";
import type { RecordId } from "@/records/types";
import { plainAction } from "@/store/actions";
import { appStore } from "@/store/appStore";
import { type ProgrammeTask, toSchedulerAction } from "./heaterTasks";
import { findProgrammeRecords, showProgramme, toProgrammeTask } from "./programmeTasks";

type Tasks = readonly ProgrammeTask[];

const findIn = (tasks: Tasks, { name }: { name: string }) => tasks.find((task) => task.name === name);
const idsOf = (tasks: Tasks) => tasks.flatMap(({ id }) => id ?? []);

/**
 * Whether the server has created a task before a programme. Of two phones that save at once each removes only what is
 * older than its own: one whole programme is left.
 */
function isOlder({ id = 0 }: ProgrammeTask, programme: Tasks): boolean {
  return id < Math.min(...idsOf(programme));
}

/** Creates tasks; answers those that the server has by then, also where its answer was lost. */
function create(device: RecordId, tasks: Tasks): Promise<{ answer: AimAnswer; found?: Tasks }> {
  return Api.readingTogether(async () => {
    const actions = tasks.map((task) => toSchedulerAction(device, task));
    const answer = answerOf(await Api.createMultipleScheduleTask(actions));
    const records = await findProgrammeRecords(device);
    const created = records?.filter((record) => findIn(tasks, record)) ?? [];
    const isComplete = created.length === tasks.length;
    if (isComplete) showProgramme(device, created);
    return { answer: isComplete ? "done" : answer, found: records?.map(toProgrammeTask) };
  });
}

/** One by one where the server refuses them together: another phone may have deleted some. */
async function remove(ids: RecordId[]): Promise<AimAnswer> {
  if (ids.length === 0) return "done";
  const answer = answerOf(await Api.deleteObjects(ids));
  if (answer === "unanswered") return answer;
  const left = answer === "refused" ? await Promise.all(ids.map(Api.deleteObject)) : [];
  if (!left.every((result) => succeeded(result) || codeOf(result) === 404)) return "refused";
  appStore().dispatch(plainAction("OBJECTS::REPLACE", { removed: ids, datas: [] }));
  return "done";
}

/** Switches one task after the other, up to the first failure: what comes after it, only others can have switched. */
async function activate(present: Tasks, wanted: Tasks): Promise<AimAnswer | PartialAnswer<Tasks>> {
  const reached = [...present];
  for (const [at, task] of present.entries()) {
    const isActivated = findIn(wanted, task)?.isActivated ?? task.isActivated;
    if (task.id === undefined || isActivated === task.isActivated) continue;
    reached[at] = { ...task, isActivated };
    const answer = answerOf(await Api.updateObjectFlags(task.id, { deactivated: !isActivated }));
    if (answer === "unanswered") return { answer, reached };
    if (answer !== "done") return answer;
    appStore().dispatch(
      plainAction("FLAGS_DIRECTS", { ids: [task.id], flag: "deactivated", value: !isActivated }),
    );
  }
  return "done";
}

const ownStates = ({ before, wanted, late }: Aim<Tasks>) => [before, wanted, ...late];

/** A device's weekly programme, which its tasks make, switched on or off. */
export const programmeAim: AimKind<Tasks> = {
  name: "programme",

  async read({ device }) {
    const records = await findProgrammeRecords(device);
    if (records) showProgramme(device, records);
    return records?.map(toProgrammeTask);
  },

  /** What ends goes only once the new tasks stand: whatever the server refuses, one whole programme is left. */
  async write(aim, held) {
    const { device, wanted } = aim;
    let present = held;
    const missing = wanted.filter((task) => !findIn(held, task));
    if (missing.length) {
      const { answer, found } = await create(device, missing);
      if (answer !== "done") return answer;
      if (!found) return "taken";
      present = found;
    }
    const answer = await activate(present, wanted);
    if (answer !== "done") return answer;
    const own = ownStates(aim).flat();
    const programme = present.filter((task) => findIn(wanted, task));
    const ended = present.filter(
      (task) => !findIn(wanted, task) && (findIn(own, task) || isOlder(task, programme)),
    );
    return (await remove(idsOf(ended))) === "done" ? "done" : "taken";
  },

  isSame: (held, state) =>
    held.length === state.length &&
    state.every((task) => findIn(held, task)?.isActivated === task.isActivated),

  findOthers(held, aim) {
    const own = ownStates(aim).flat();
    const programme = held.filter((task) => findIn(aim.wanted, task));
    const others = held.filter(
      (task) => !findIn(own, task) && !(programme.length && isOlder(task, programme)),
    );
    const isEnded = held.length === 0 && ownStates(aim).every((tasks) => tasks.length > 0);
    if (others.length || isEnded) return others;
    const isSwitched = programme.some(
      ({ name, isActivated }) => !own.some((task) => task.name === name && task.isActivated === isActivated),
    );
    return isSwitched && programme.length === aim.wanted.length ? programme : undefined;
  },
};
