/*
 * Keeps one timer per scheduler task on the home's clock and carries the task out when the timer
 * fires. `arm` asks `nextRun` for the moment and replaces the old timer, `fire` arms a repeating
 * task again and hands it to `run`, and `run` either orders one device action or walks through a
 * scenario's script. Events of the home keep the timers in step with the stored tasks.
 */
import { execute } from "../devices/execute";
import type { Home } from "../world/home";
import type { HomeRecord } from "../world/records";
import { nextRun, runsOnce } from "./timing";

interface ScriptAction {
  type: "call" | "notify";
  objectId?: string;
  action?: string;
  mArgs?: { name: string; value: unknown }[];
  title?: string;
  text?: string;
  severity?: string;
}

function act(home: Home, objectId: unknown, name: unknown, mArgs: ScriptAction["mArgs"] = []): void {
  const device = home.records.get(Number(objectId));
  if (device) execute(home, device, { name: String(name), mArgs });
}

function tellUser(home: Home, { title = "", text = "", severity }: ScriptAction): void {
  home.notify(text, severity);
  home.push({ channel_id: "default", title, body: text });
}

function run(home: Home, task: HomeRecord): void {
  const { action, objectId, scenarioId } = task.description ?? {};
  if (action) {
    act(home, objectId, action);
    return;
  }
  // The script is looked up when the task fires, so later changes to it count. A missing scenario
  // does nothing.
  const scenario = home.records.get(Number(scenarioId));
  const script = (scenario?.details.scriptActions ?? []) as ScriptAction[];
  for (const step of script) {
    if (step.type === "notify") tellUser(home, step);
    else act(home, step.objectId, step.action, step.mArgs);
  }
}

/** Runs the tasks of a home at their times, for as long as the home's clock runs. */
export function runTasks(home: Home): void {
  const waiting = new Map<number, () => void>();

  function disarm(task: HomeRecord): void {
    waiting.get(task.id)?.();
    waiting.delete(task.id);
  }

  function arm(task: HomeRecord): void {
    disarm(task);
    const due = nextRun(home, task);
    const delay = due === undefined ? -1 : due - home.clock.now();
    // A one-off run that is already over gets no timer, and neither does a task without a next
    // time.
    if (delay < 0) return;
    waiting.set(
      task.id,
      home.clock.after(delay, () => fire(task)),
    );
  }

  function fire(task: HomeRecord): void {
    const once = runsOnce(task);
    // Armed before it runs, so that an action that throws doesn't end the repetition.
    if (!once) arm(task);
    try {
      if (!task.flags.deactivated) run(home, task);
    } catch (error) {
      home.notify(`${task.name}: ${(error as Error).message}`, "WARNING");
    }
    // Removal raises the "removed" event below, which clears the entry in `waiting`.
    if (once && !home.tidiness.keepsAll) home.remove(task.id);
  }

  const tasks = () => home.ofType("SchedulerTask");
  for (const task of tasks()) arm(task);
  // After a rewind, a moment that was past can lie ahead again.
  home.clock.onRewind(() => tasks().forEach(arm));
  home.subscribe((event) => {
    const isSunTold = event.type === "status" && (event.name === "sunrise" || event.name === "sunset");
    if (isSunTold || event.type === "removed") {
      // Tasks that follow the sun of a place end when the place is removed.
      for (const task of tasks()) if (task.description?.schedulerId === event.record.id) arm(task);
    }
    if (event.type !== "added" && event.type !== "removed") return;
    if (event.record.typeName !== "SchedulerTask") return;
    if (event.type === "added") arm(event.record);
    else disarm(event.record);
  });
}
