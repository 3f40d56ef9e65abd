import { Api } from "@/cloud/Api";
import { answerOf } from "@/cloud/aims/recordAims";
import type { AimAnswer, AimKind } from "@/cloud/aims/types";
import { TASK_ARRIVAL } from "@/cloud/arrivalTimes";
import { succeeded } from "@/cloud/results";
import { onlyRunOf } from "@/device/tasks/date";
import { buildScenarioName } from "@/device/tasks/names";
import { getTaskDescription } from "@/device/tasks/readTasks";
import type { ScriptAction } from "@/device/tasks/types";
import { delayUntil, endOfDelay } from "@/records/delay";
import type { AnyId, RecordId, ServerObject } from "@/records/types";
import { objectDelete } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectByName } from "@/store/selectors";
import { cloudNow } from "@/timing";
import { switchTask } from "./switchTask";

/** A device's task, and what it does. If there is no task, only `script` and `scenario` may be there. */
export interface PlannedTask {
  /** The date as the cloud writes it; for a task that follows the sun, the days. */
  date?: string;
  /** When a delay ends. A delay that is restored runs for the rest of its time. */
  end?: number;
  event?: string;
  offset?: AnyId;
  weatherId?: AnyId;
  isDeactivated?: boolean;
  /** Missing where the scenario that the task ran no longer exists. */
  script?: ScriptAction[];
  /** The scenario that the cloud holds under the task's name, even if the task runs another one. */
  scenario?: { id: RecordId; script: ScriptAction[] };
  /** The task's record in the cloud. */
  id?: RecordId;
  /** The record that this task replaces. It never counts as this task, however alike the two are. */
  replaced?: RecordId;
  /** When the cloud created the task's record, or the user saved the task. */
  madeAt?: number;
}

/** Two delays whose ends differ by less than this are the same delay, in ms. */
const SAME_END = 60_000;

/** Tasks name their scenario with blanks, where its own record has "/". */
const storedNameOf = (scenarioName: string) => scenarioName.replaceAll(" ", "/");
const findStored = (scenarioName: string) =>
  getObjectByName(appState(), scenarioName) ?? getObjectByName(appState(), storedNameOf(scenarioName));

function readTask(record: ServerObject): PlannedTask {
  const { id, created = 0, flags } = record;
  const { date = "", days, event, offset, schedulerId } = getTaskDescription(record) ?? {};
  const task = { id, madeAt: created, isDeactivated: flags?.deactivated === true };
  if (event) return { ...task, date: days?.toString(), event, offset, weatherId: schedulerId };
  return { ...task, date, end: endOfDelay(date, created) };
}

/** Returns whether a task that runs only once has run, or is about to: then nothing is left to restore. */
function isOver(task: PlannedTask): boolean {
  const time = onlyRunOf(task);
  return time !== undefined && time - cloudNow() < 5000;
}

const timeOf = ({ date, event, offset, weatherId }: PlannedTask) =>
  [date, event, offset, weatherId].join(" ");

/** A script's actions as a text, for comparisons. Leaves out what the cloud adds to them. */
const deedsOf = ({ script = [] }: PlannedTask) =>
  script.map((step) => (step.type === "call" ? `${step.objectId} ${step.action}` : step.text)).join("\n");

function isSameTime(one: PlannedTask, other: PlannedTask): boolean {
  if (one.end !== undefined && other.end !== undefined) return Math.abs(one.end - other.end) < SAME_END;
  return timeOf(one) === timeOf(other);
}

function isSame(held: PlannedTask, task: PlannedTask): boolean {
  if (held.id !== undefined && held.id === task.replaced) return false;
  return (
    isSameTime(held, task) &&
    deedsOf(held) === deedsOf(task) &&
    Boolean(held.isDeactivated) === Boolean(task.isDeactivated)
  );
}

/** Returns whether a task only has to be switched on or off. If its scenario is lost, `wholeOf` restores it later. */
function isToSwitch(held: PlannedTask, wanted: PlannedTask): boolean {
  const { id, isDeactivated = false } = held;
  if (id === undefined || isDeactivated === Boolean(wanted.isDeactivated)) return false;
  return id === wanted.id ? isSameTime(held, wanted) : isSame(held, { ...wanted, isDeactivated });
}

async function remove(id: RecordId): Promise<AimAnswer> {
  const answer = answerOf(await Api.deleteObject(id));
  if (answer === "done") appStore().dispatch(objectDelete(id));
  return answer;
}

/** Creates a scenario, also in the store. If the cloud holds another one of that name, that one is deleted first. */
async function createScenario(device: RecordId, name: string, scriptActions: ScriptAction[]) {
  // `askedAt` is taken first, because another phone may delete the scenario before its creation has been answered.
  const create = async () => ({
    askedAt: Api.nextMoment(),
    scenario: await Api.createScenario(String(device), name, scriptActions),
  });
  let { askedAt, scenario } = await create();
  if (scenario && scenario.errMsg === "object_exists") {
    const { record: twin } = await Api.findByName(name);
    // This phone may have deleted it already: then the cloud may refuse to do so again, and only needs time.
    if (twin && (await remove(twin.id)) === "unanswered") return { answer: "unanswered" as const };
    if (!twin || (await Api.isGone(twin))) ({ askedAt, scenario } = await create());
  }
  const id = succeeded(scenario) ? scenario.id : undefined;
  if (id !== undefined)
    Api.showRecord({ id, name, typeName: "Associations", className: "Scenario", scriptActions, askedAt });
  return { id, answer: answerOf(scenario) };
}

/** One of a device's tasks, by its name, with the scenario that it runs. */
export const taskAim: AimKind<PlannedTask> = {
  name: "task",

  async read({ subject, device }) {
    const { errCode, record } = await Api.findByName(subject);
    if (errCode !== 200) return undefined;
    if (record) Api.showRecord(record);
    const task = record && readTask(record);
    const scenarioId = String(record && getTaskDescription(record)?.scenarioId);
    const scenarioName = buildScenarioName(device, subject);
    const stored = findStored(scenarioName);
    // Another phone may have changed what the store holds.
    const found =
      String(stored?.id) === scenarioId
        ? { errCode: 200, record: stored }
        : await Api.findByName(stored?.name ?? storedNameOf(scenarioName));
    if (found.errCode !== 200) return undefined;
    const scenario = found.record && {
      id: found.record.id,
      script: found.record.scriptActions as ScriptAction[],
    };
    const isRun = scenario !== undefined && (!record || String(scenario.id) === scenarioId);
    return { ...task, scenario, script: isRun ? scenario.script : undefined };
  },

  /** A changed scenario is replaced first, because the new task needs its id. */
  async write({ subject: taskName, device, wanted }, held) {
    const { date, end, script = [], event, offset, weatherId, isDeactivated } = wanted;
    if (held.id !== undefined && isSame(held, wanted)) return "done";
    if (held.id !== undefined && isToSwitch(held, wanted)) return switchTask(held.id, !isDeactivated);
    // If the app was closed during the save, the task is created later, for the rest of its time.
    const isNew = wanted.id === undefined && cloudNow() - (wanted.madeAt ?? 0) < SAME_END;
    const isEnded = date === undefined || (!isNew && isOver(wanted));
    let scenario = held.scenario?.id;
    if (scenario !== undefined && (isEnded || deedsOf(held.scenario ?? {}) !== deedsOf(wanted))) {
      if ((await remove(scenario)) === "unanswered") return "unanswered";
      scenario = undefined;
    }
    if (isEnded) return held.id ? remove(held.id) : "done";

    const scenarioName = buildScenarioName(device, taskName);
    if (scenario === undefined) {
      const created = await createScenario(device, storedNameOf(scenarioName), script);
      if (created.id === undefined) return created.answer;
      scenario = created.id;
    }
    const task = await Api.createSchedulerTask({
      ...{ taskName, scenarioName, scenario },
      date: end === undefined || isNew ? date : delayUntil(end, cloudNow()),
      ...(event !== undefined && { weatherId, event, offset }),
      // A task that is restored gives way to another phone's save.
      ...(!isNew && { replaced: held.id ?? null }),
    });
    if (!succeeded(task) || !isDeactivated) return answerOf(task);
    // The new task runs until it is switched off: the save isn't done until the cloud has confirmed the switch.
    return task.id !== undefined && (await switchTask(task.id, false)) === "done" ? "done" : "unanswered";
  },

  isSame,

  wholeOf(held, last, asked = []) {
    // Nobody deletes a schedule, so one that is gone before its time was lost during a save.
    const isLost = last !== undefined && !isOver(last);
    const isHalf = held.date === undefined ? held.script !== undefined || isLost : held.script === undefined;
    if (isHalf) {
      if (isLost) return last;
      // Users were told that these aren't saved: what runs only once would come as a surprise.
      const repeated = asked.findLast((task) => onlyRunOf(task) === undefined);
      // A task that has run once leaves its scenario behind. Nothing is planned then.
      return repeated ?? (held.id === undefined ? {} : undefined);
    }
    const known = [last, ...asked].filter((task) => task !== undefined);
    if (known.some((task) => isSame(held, task))) return held;
    const isWrittenAs = (task: PlannedTask) => {
      if (held.id === task.id || !isSameTime(held, task)) return false;
      // A task that shall be off is created switched on, and runs until the request that switches it off has arrived.
      if (deedsOf(held) === deedsOf(task)) return task.isDeactivated && !held.isDeactivated;
      // The cloud may have linked the task to another phone's scenario of the same name.
      return task.id === undefined && Math.abs((held.madeAt ?? 0) - (task.madeAt ?? 0)) < TASK_ARRIVAL;
    };
    return known.find(isWrittenAs) ?? held;
  },
};
