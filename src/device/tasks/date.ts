import { format } from "date-fns/format";
import { parse } from "date-fns/parse";
import type { AnyId } from "@/records/types";
import { cloudNow } from "@/timing";

interface TaskTime {
  time: string;
  days: number[];
}

export const NO_DAYS: readonly number[] = [0, 0, 0, 0, 0, 0, 0];

/**
 * When the cloud runs a task: each week on the given days, once after a delay ("+1h30m"), or once today. The weekly
 * form needs its two blanks in a row.
 */
export function buildTaskDate(time: string, days: readonly AnyId[]): string {
  const parts = time.split(":");
  if (days.some((day) => Number(day) > 0)) return `${parts.reverse().join(" ")} ?  * ${days.join(",")}`;
  if (time.startsWith("+")) return time;
  return format(cloudNow(), "yyyyMMdd") + parts.map((part) => part.padStart(2, "0")).join("");
}

/**
 * Returns when a task that runs only once does so; `undefined` for one that repeats. `end`: when its delay ends, if it
 * has one.
 */
export const onlyRunOf = ({ date = "", end }: { date?: string; end?: number }) =>
  /^\d{12,}$/.test(date) ? parse(date.padEnd(14, "0"), "yyyyMMddHHmmss", 0).getTime() : end;

/** Reads a task's date back into what the pickers show. A delay stays as it is. */
export function formatObjectScheduleTaskTime(date?: string): TaskTime {
  if (!date) return { time: "00:00:00", days: [] };
  if (/^[+-]/.test(date)) return { time: date, days: [] };
  if (/^\d{12}(\d\d)?$/.test(date)) {
    const [hours, minutes, seconds = "00"] = date.slice(8).match(/\d\d/g) ?? [];
    return { time: `${hours}:${minutes}:${seconds}`, days: [] };
  }
  const fields = date.split(" ");
  const time = fields.slice(0, 3).reverse();
  return {
    time: time.map((field) => field.padStart(2, "0")).join(":"),
    days: (fields.at(-1) ?? "").split(",").map(Number),
  };
}
