import { AppConfig, fillTemplate } from "@/config/AppConfig";
import type { AnyId } from "@/records/types";

const { schedulerTaskName, schedulerTaskEventName } = AppConfig.COMMON_STRINGS;

export const buildSchedulerTaskName = (taskType: string, taskName: string, objectId: AnyId, hidden = "__") =>
  fillTemplate(schedulerTaskName, { hidden, taskType, taskName, objectId });

export const buildSchedulerTaskEventName = (taskName: string) =>
  fillTemplate(schedulerTaskEventName, { schedulerTaskName: taskName });

/** The form in which tasks name their scenario; the scenario's own record has "/" for every blank. */
export function buildScenarioName(objectId: AnyId, taskName: string): string {
  const withoutObjectId = taskName.slice(0, taskName.lastIndexOf("-"));
  return `tas ${objectId} ${withoutObjectId}`.replaceAll("/", " ");
}
