import { differenceInCalendarDays } from "date-fns/differenceInCalendarDays";
import { format } from "date-fns/format";
import { formatRelative } from "date-fns/formatRelative";
import { isValid } from "date-fns/isValid";
import { cloudNow } from "@/timing";
import { dateLocale } from "./dateLocale";

const WEEK = 7;

/**
 * A time as people say it: "yesterday at 14:07". Beyond a week it becomes a date, written as `farPattern` where one
 * is given. Returns an empty text for an invalid time.
 */
export function calendarPhrase(time: string | number | Date, language: string, farPattern?: string): string {
  const date = new Date(time);
  if (!isValid(date)) return "";
  const now = cloudNow();
  const locale = dateLocale(language);
  const isFar = Math.abs(differenceInCalendarDays(date, now)) >= WEEK;
  return isFar && farPattern ? format(date, farPattern, { locale }) : formatRelative(date, now, { locale });
}
