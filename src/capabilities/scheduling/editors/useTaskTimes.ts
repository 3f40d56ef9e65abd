import { useState } from "react";
import { shallowEqual } from "react-redux";
import { formatObjectScheduleTaskTime } from "@/device/tasks/date";
import { getTaskDescription } from "@/device/tasks/readTasks";
import type { TimeSelection } from "@/device/tasks/types";
import type { AnyId, StoredObject } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getWeatherObjects } from "@/store/selectors";

export type TimeTab = "regularTime" | "sunrise" | "sunset";

interface TaskTimes {
  tab: TimeTab;
  time: string;
  /** Minutes after sunrise, negative before it. `sunset` counts in the same way. */
  sunrise: number;
  sunset: number;
  weatherId: AnyId | null;
}

const NEW_TASK: TaskTimes = { tab: "regularTime", time: "13:00:00", sunrise: 0, sunset: 0, weatherId: null };

function readTimes(task?: StoredObject): TaskTimes {
  const { date, event, offset = 0, schedulerId = null } = (task && getTaskDescription(task)) ?? {};
  if (event) return { ...NEW_TASK, tab: event, [event]: Number(offset), weatherId: schedulerId };
  const { time } = formatObjectScheduleTaskTime(date);
  return date && time.includes(":") ? { ...NEW_TASK, time } : NEW_TASK;
}

/** When a task shall run. The editor starts with the task's present times. */
export function useTaskTimes(task?: StoredObject) {
  const [times, setTimes] = useState(() => readTimes(task));
  const places = useAppSelector(getWeatherObjects, shallowEqual);
  const { tab, time } = times;
  const place = places.find(({ id }) => String(id) === String(times.weatherId));
  const selection: TimeSelection =
    tab === "regularTime" ? { time } : { event: tab, offset: times[tab], weatherId: place?.id };
  const change = (changes: Partial<TaskTimes>) => setTimes((current) => ({ ...current, ...changes }));
  return { ...times, places, place, selection, change };
}

export type ChosenTimes = ReturnType<typeof useTaskTimes>;
