/*
 * Reads the three notations of a task's date (a delay, a moment, a weekly pattern) and works out
 * the next run, also for tasks that follow the sun. `isDate` guards what gets stored, so `nextRun`
 * can parse without checking again. Calendar times are local.
 */
import type { Home } from "../world/home";
import type { HomeRecord } from "../world/records";

const MINUTE = 60_000;

function nextOnDays(after: number, days: number[], [hours, minutes, seconds]: number[]): number | undefined {
  // Eight days are tried: if only today's weekday is chosen and its time has passed, the answer is
  // a week ahead.
  for (let ahead = 0; ahead <= 7; ahead++) {
    const date = new Date(after);
    date.setDate(date.getDate() + ahead);
    date.setHours(hours ?? 0, minutes ?? 0, seconds ?? 0, 0);
    // Day 1 is Sunday.
    if (date.getTime() > after && days.includes(date.getDay() + 1)) return date.getTime();
  }
  return undefined;
}

function delayOf(text: string): number {
  const part = (unit: string) => Number(new RegExp(`(\\d+)${unit}`).exec(text)?.[1] ?? 0);
  // "+1h30m" gives (1 * 60 + 30) * 60 * 1000 = 5,400,000 ms.
  return ((part("h") * 60 + part("m")) * 60 + part("s")) * 1000;
}

/** "20240303070500", the seconds optional. */
function momentOf(digits: string): number {
  const [year, month, day, hours, minutes, seconds] = [
    digits.slice(0, 4),
    ...(digits.slice(4).match(/\d\d/g) ?? []),
  ].map(Number);
  return new Date(year ?? 0, (month ?? 1) - 1, day, hours, minutes, seconds ?? 0).getTime();
}

/**
 * The lookahead refuses a bare "+", since each unit alone is optional.
 */
export const isDelay = (date: unknown) => /^\+(?=\d)(\d+h)?(\d+m)?(\d+s)?$/.test(String(date));

export function isDate(text: string): boolean {
  return isDelay(text) || /^\d{12}(\d\d)?$/.test(text) || isWeekly(text);
}

function isWeekly(text: string): boolean {
  return /^(\d{1,2} ){2,3}\? +\* +[1-7](,[1-7])*$/.test(text);
}

export function runsOnce(task: HomeRecord): boolean {
  return !task.description?.event && !isWeekly(String(task.description?.date ?? ""));
}

/** Returns when a task runs next: in the past if its only run is over, `undefined` if it never runs. */
export function nextRun(home: Home, task: HomeRecord): number | undefined {
  const now = home.clock.now();
  const { date = "", days, event, offset, schedulerId } = task.description ?? {};
  if (event) {
    const sun = home.records.get(Number(schedulerId))?.statuses.get(String(event))?.value;
    if (!sun) return undefined;
    const shift = Number(offset) * MINUTE;
    // With sunset at 18:00 and offset -30, the search at noon starts from 12:30, finds 18:00 and
    // returns 17:30. At 17:45 it starts from 18:15 and so moves on to the next chosen day.
    const next = nextOnDays(now - shift, String(days).split(",").map(Number), sun.split(":").map(Number));
    return next === undefined ? undefined : next + shift;
  }
  const text = String(date);
  if (text.startsWith("+")) return task.created + delayOf(text);
  if (/^\d+$/.test(text)) return momentOf(text);
  const [times = "", rest = ""] = text.split("?");
  const onDays = rest.replace("*", "").trim().split(",").map(Number);
  // The pattern puts seconds first, so "00 30 07" is reversed to 7, 30, 0.
  return nextOnDays(now, onDays, times.trim().split(" ").reverse().map(Number));
}
