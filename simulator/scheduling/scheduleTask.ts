/*
 * Turns the orders of a scheduler or a weather device into stored tasks, which `runTasks` arms
 * once they are added. Both exported functions check their arguments and throw a `Refusal` at once
 * if the time is unusable. They then share `addTask`, which checks the name immediately but
 * creates the record only after the home's own delay for new tasks.
 */
import { createRecord, refuseTwin } from "../devices/createRecord";
import type { Device } from "../devices/device";
import type { DeviceKind } from "../devices/types";
import type { Home } from "../world/home";
import { Refusal } from "../world/refusal";
import { isDate, isDelay, nextRun } from "./timing";

export const schedulerTask: DeviceKind = {
  typeName: "SchedulerTask",
  className: "SchedulerTask",
  path: "scheduler/task",
  virtual: true,
};

/** Names of scenarios are stored with "/" for every blank. A task may use "/" or blanks. */
function scenarioId(home: Home, id: unknown, name: unknown): number | undefined {
  // An id that belongs to a scenario wins over the name. Otherwise "tas 1 a" becomes "tas/1/a" and
  // is compared with the stored names. If nothing fits, the task is still made, without a
  // scenario.
  if (home.records.get(Number(id))?.className === "Scenario") return Number(id);
  const stored = String(name ?? "").replace(/ /g, "/");
  return home.ofType("Associations").find((scenario) => scenario.name === stored)?.id;
}

function addTask(scheduler: Device, name: unknown, description: Record<string, unknown>): void {
  if (!name) throw new Refusal(422, "missing_argument", 'A task needs the argument "taskname".');
  const { home, record } = scheduler;
  refuseTwin(home, String(name));
  home.after(home.pace.newTask, () => {
    // Another one of that name may have come meanwhile.
    if ([...home.records.values()].some(({ realName }) => realName === name)) return;
    const task = createRecord(home, schedulerTask, {
      name: String(name),
      realName: String(name),
      eventId: `event/scheduler/task/${name}/`,
      description: { ...description, schedulerId: record.id },
    });
    // The record must exist first, because a delay counts from its creation. "+1h30m" at 12:00:05
    // gives "13:30:05".
    if (isDelay(description.date)) {
      const trigger = new Date(nextRun(home, task) ?? 0).toTimeString().slice(0, 8);
      task.statuses.set("Trigger_time", { value: trigger, time: home.clock.now() });
    }
    home.add(task);
  });
}

export function scheduleTask(scheduler: Device, args: Record<string, unknown>): void {
  const date = String(args.date);
  if (!isDate(date)) throw new Refusal(422, "invalid_date", `"${date}" is no date that a task can have.`);
  // An action on one device takes precedence: scenario arguments beside it are ignored.
  if (args.action) {
    addTask(scheduler, args.taskname, { date, objectId: args.objectId, action: args.action });
    return;
  }
  addTask(scheduler, args.taskname, {
    date,
    scenarioId: scenarioId(scheduler.home, args.scenario, args.scenarioname),
  });
}

export function scheduleSunTask(weather: Device, args: Record<string, unknown>): void {
  const { event, days } = args;
  if (event !== "sunrise" && event !== "sunset") {
    throw new Refusal(422, "invalid_event", `"${event}" is neither "sunrise" nor "sunset".`);
  }
  addTask(weather, args.taskName, {
    event,
    offset: Number(args.offset),
    days,
    scenarioId: scenarioId(weather.home, undefined, args.scenarioName),
  });
}
