import type { ActionArgument, AnyId, RecordId, StoredObject } from "@/records/types";

/** What the server keeps on a task record. */
export interface SchedulerTaskDescription {
  date?: string;
  /** Only of tasks that follow the sun: their day numbers, joined by commas. */
  days?: string;
  event?: "sunrise" | "sunset";
  /** Minutes; negative before the event. */
  offset?: AnyId;
  scenarioId?: AnyId;
  /** The record that runs the task: the scheduler, or a place's weather. */
  schedulerId?: AnyId;
  /** Only of heating programmes: the device, and what it is told. */
  objectId?: AnyId;
  action?: string;
}

/** One kind of task of one device, whether it exists or not. */
export interface SchedulerTaskInfo {
  title?: string;
  name: string;
  eventName: string;
  taskTime: string;
  taskDays: AnyId[];
  object?: StoredObject;
  activated: boolean;
  taskObjectId?: RecordId;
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
