import type { SchedulerTaskDescription } from "@/records/taskDescription";
import type { ActionArgument, AnyId, RecordId, StoredObject } from "@/records/types";

/** One of the tasks that a device can have. If the task doesn't exist yet, `object` is missing. */
export interface SchedulerTaskInfo {
  title?: string;
  name: string;
  eventName: string;
  taskTime: string;
  taskDays: AnyId[];
  object?: StoredObject;
  activated: boolean;
  /** Missing also once a task that runs only once is over: the cloud may keep its record, but runs it no more. */
  taskObjectId?: RecordId;
  /** When such a task is over, in ms of the cloud's time. Missing once it is. */
  endsAt?: number;
  description?: SchedulerTaskDescription;
}

/** One step of a scenario. */
export type ScriptAction =
  | { type: "call"; objectId: string; action: string; mArgs?: ActionArgument[]; oArgs: ActionArgument[] }
  | { type: "notify"; severity: "WARNING"; title: string; text: string };

export interface SunSelection {
  event: "sunrise" | "sunset";
  offset: number;
  weatherId?: AnyId | null;
}

/** What a time picker reports. */
export type TimeSelection = { time: string } | SunSelection;

export interface SaveOutcome {
  status: "ok" | "error";
}
