import type { SchedulerTaskDescription } from "@/records/taskDescription";
import type { AnyId, ObjectAction, RecordId } from "@/records/types";
import { dayIndexOf } from "../days";
import {
  groupRanges,
  type HeatingRange,
  type HeatingWeek,
  mappedActions,
  minutesOf,
  type ReadonlyHeatingWeek,
} from "./heatingWeek";

export const isOn = (tasks: readonly ProgrammeTask[]) => tasks.some(({ isActivated }) => isActivated);
export const switched = (tasks: readonly ProgrammeTask[], isActivated: boolean) =>
  tasks.map((task) => ({ ...task, isActivated }));

const completeHeaterSchedulerPrefix = "__Heat-Sched-";

const END_OF_DAY = "24:00";

/** One task of a programme: the cloud tells the device a mode, at the same hour of some days. */
export interface ProgrammeTask {
  /** Newer tasks have higher ids. */
  id?: RecordId;
  name?: string;
  date: string;
  action?: string;
  isActivated: boolean;
}

/** Returns a week's tasks: one for each hour and mode, which runs on all days that change to that mode at that hour. */
export function tasksOfWeek(week: ReadonlyHeatingWeek): ProgrammeTask[] {
  return groupRanges(week, ({ start, mode }) => `${start}__${mode}`).map(({ range, days }) => {
    const start = minutesOf(range.start);
    return {
      date: `0 ${start % 60} ${Math.floor(start / 60)} ? * ${days.join(",")}`,
      action: mappedActions[range.mode],
      isActivated: true,
    };
  });
}

/** Returns the actions that create a programme's tasks. Tasks that are saved together share a stamp in their names. */
export function toSchedulerActions(objectId: AnyId, tasks: readonly ProgrammeTask[]): ObjectAction[] {
  const stamp = (Date.now() % 1_000_000).toString(36);
  return tasks.map(({ date, action }, index) => ({
    name: "SCHEDULE",
    mArgs: [
      { name: "date", value: date },
      { name: "objectId", value: String(objectId) },
      { name: "action", value: action },
    ],
    oArgs: [{ name: "taskname", value: `${completeHeaterSchedulerPrefix}${objectId}-${stamp}${index}` }],
  }));
}

/**
 * Returns the newest programme among a device's tasks, if possible one that covers all seven days. Tasks of one save
 * share a stamp, and only their numbers differ. Tasks that the app hasn't named count as one programme.
 */
export function newestProgramme(tasks: readonly ProgrammeTask[]): ProgrammeTask[] {
  const batches = new Map<string, ProgrammeTask[]>();
  for (const task of [...tasks].sort((one, other) => (one.id ?? 0) - (other.id ?? 0))) {
    const name = task.name?.startsWith(completeHeaterSchedulerPrefix) ? task.name : "";
    const stamps = [/\d{3}$/, /\d\d$/, /\d?$/].map((index) => name.replace(index, ""));
    const stamp = stamps.find((known) => batches.has(known)) ?? stamps.at(-1) ?? "";
    batches.set(stamp, [...(batches.get(stamp) ?? []), task]);
  }
  const all = [...batches.values()];
  const isComplete = (batch: ProgrammeTask[]) =>
    new Set(batch.flatMap(({ date }) => date.split(" ").at(-1)?.split(","))).size === 7;
  return all.findLast(isComplete) ?? all.at(-1) ?? [];
}

function readTask({ date = "", action }: SchedulerTaskDescription) {
  const fields = date.split(" ");
  const [, minutes = "", hours = ""] = fields;
  return {
    start: `${hours.padStart(2, "0")}:${minutes.padStart(2, "0")}`,
    mode: Object.keys(mappedActions).find((mode) => mappedActions[mode] === action) ?? "",
    days: (fields.at(-1) ?? "").split(",").map((day) => dayIndexOf(Number(day))),
  };
}

/** Builds a device's week from its programme tasks. Of two tasks at the same hour, the last one in the list counts. */
export function convertToSchedule(
  _objectId: AnyId,
  descriptions: readonly Pick<SchedulerTaskDescription, "date" | "action">[],
): HeatingWeek {
  const tasks = descriptions.map(readTask).sort((a, b) => minutesOf(a.start) - minutesOf(b.start));
  return Array.from({ length: 7 }, (_, dayIndex) =>
    tasks
      .filter(({ days }) => days.includes(dayIndex))
      .map(
        ({ start, mode }, at, day): HeatingRange => ({ start, end: day[at + 1]?.start ?? END_OF_DAY, mode }),
      )
      .filter(({ start, end }) => start !== end),
  );
}
