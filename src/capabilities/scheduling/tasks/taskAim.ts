import { Api } from "@/cloud/Api";
import { answerOf } from "@/cloud/aims/recordAims";
import type { AimAnswer, AimKind } from "@/cloud/aims/types";
import { cloudNow } from "@/cloud/cloudClock";
import { succeeded } from "@/cloud/results";
import { buildScenarioName } from "@/device/tasks/names";
import { getTaskDescription } from "@/device/tasks/readTasks";
import type { ScriptAction } from "@/device/tasks/types";
import { delayUntil, endOfDelay } from "@/records/delay";
import type { AnyId, RecordId, ServerObject } from "@/records/types";
import { objectDelete } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectById, getObjectByName } from "@/store/selectors";

/** A device's task with what it does. Where there is none, all of it is missing. */
export interface PlannedTask {
  /** The server's date text; for a task that follows the sun, the days. */
  date?: string;
  /** When a delay ends: one that is put back runs for the rest of its time. */
  end?: number;
  event?: string;
  offset?: AnyId;
  weatherId?: AnyId;
  isDeactivated?: boolean;
  /** Missing where the scenario that the task ran no longer exists. */
  script?: ScriptAction[];
  /** The server's record of it, and the one that it takes the place of, however alike the two are. */
  id?: RecordId;
  replaced?: RecordId;
}

/** Two delays that end so close to each other are the same one, in ms. */
const MOMENT = 60_000;

/** Tasks name their scenario with blanks, where its own record has "/". */
const storedNameOf = (scenarioName: string) => scenarioName.replaceAll(" ", "/");
const findStored = (scenarioName: string) =>
  getObjectByName(appState(), scenarioName) ?? getObjectByName(appState(), storedNameOf(scenarioName));

function readTask(record: ServerObject): PlannedTask {
  const { id, created = 0, flags } = record;
  const { date = "", days, event, offset, schedulerId } = getTaskDescription(record) ?? {};
  const task = { id, isDeactivated: flags?.deactivated === true };
  if (event) return { ...task, date: days, event, offset, weatherId: schedulerId };
  return { ...task, date, end: endOfDelay(date, created) };
}

/** Nothing is left to put back of a delay that has ended, or is about to. */
const isOver = ({ end }: PlannedTask) => end !== undefined && end - cloudNow() < 5000;

const timeOf = ({ date, event, offset, weatherId }: PlannedTask) =>
  [date, event, offset, weatherId].join(" ");

/** What the cloud adds to a script is left out. */
const deedsOf = ({ script = [] }: PlannedTask) =>
  script.map((step) => (step.type === "call" ? `${step.objectId} ${step.action}` : step.text)).join("\n");

function isSameTime(one: PlannedTask, other: PlannedTask): boolean {
  if (one.end !== undefined && other.end !== undefined) return Math.abs(one.end - other.end) < MOMENT;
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

async function remove(id: RecordId): Promise<AimAnswer> {
  const answer = answerOf(await Api.deleteObject(id));
  if (answer === "done") appStore().dispatch(objectDelete(id));
  return answer;
}

/** Creates a scenario, and shows it. One that has its name still, unknown to the store, makes room. */
async function createOnly(device: RecordId, name: string, scriptActions: ScriptAction[]) {
  const create = () => Api.createScenario(String(device), name, scriptActions);
  let scenario = await create();
  if (scenario && scenario.errMsg === "object_exists") {
    const { record: twin } = await Api.findByName(name);
    if (twin && (await remove(twin.id)) === "done") scenario = await create();
  }
  const id = succeeded(scenario) ? scenario.id : undefined;
  if (id !== undefined)
    Api.showRecord({ id, name, typeName: "Associations", className: "Scenario", scriptActions });
  return { id, answer: answerOf(scenario) };
}

/** One of a device's tasks, by its name, with the scenario that it runs. */
export const taskAim: AimKind<PlannedTask> = {
  name: "task",

  async read({ subject, device }) {
    const { errCode, record } = await Api.findByName(subject);
    if (errCode !== 200) return undefined;
    const scenarioName = buildScenarioName(device, subject);
    const stored = findStored(scenarioName);
    // A scenario without its task is left of a save that failed.
    if (!record) return { script: stored?.scriptActions as ScriptAction[] | undefined };
    if (!getObjectById(appState(), record.id)) Api.showRecord(record);
    const isRun = (scenario?: { id: RecordId }) =>
      String(scenario?.id) === String(getTaskDescription(record)?.scenarioId);
    // Another phone may have changed what the store holds.
    const found = isRun(stored)
      ? { errCode: 200, record: stored }
      : await Api.findByName(storedNameOf(scenarioName));
    const script = isRun(found.record) ? (found.record?.scriptActions as ScriptAction[]) : undefined;
    return found.errCode === 200 ? { ...readTask(record), script } : undefined;
  },

  /** Scenarios are never changed in place. A task without its scenario would run at its time and do nothing. */
  async write({ subject: taskName, device, wanted, openSince }, held) {
    const { date, end, script = [], event, offset, weatherId, isDeactivated } = wanted;
    const scenarioName = buildScenarioName(device, taskName);
    const old = findStored(scenarioName);
    if (old && (await remove(old.id)) === "unanswered") return "unanswered";
    const isNew = wanted.id === undefined && openSince === undefined;
    if (date === undefined || (!isNew && isOver(wanted))) return held.id ? remove(held.id) : "done";

    const scenario = await createOnly(device, storedNameOf(scenarioName), script);
    if (scenario.id === undefined) return scenario.answer;
    const task = await Api.createSchedulerTask({
      taskName,
      scenarioName,
      scenario: scenario.id,
      date: end === undefined || isNew ? date : delayUntil(end, cloudNow()),
      ...(event !== undefined && { weatherId, event, offset }),
    });
    if (!succeeded(task) || !isDeactivated) return answerOf(task);
    if (task.id === undefined) return "unanswered";
    return answerOf(await Api.updateObjectFlags(task.id, { deactivated: true }));
  },

  isSame,

  findOthers(held, { before, wanted, late }) {
    // Only what is complete can be what somebody has saved.
    if (held.date === undefined || !held.script) return undefined;
    // A task that shall be off is on until its last request has arrived.
    const seen = held.isDeactivated ? [held] : [held, { ...held, isDeactivated: true }];
    const isOwn = (task: PlannedTask) => seen.some((state) => isSame(state, task));
    return [before, wanted, ...late].some(isOwn) ? undefined : held;
  },
};
