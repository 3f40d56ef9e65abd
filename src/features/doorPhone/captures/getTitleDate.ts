import { differenceInCalendarDays } from "date-fns/differenceInCalendarDays";
import { format } from "date-fns/format";
import { isValid } from "date-fns/isValid";
import { parseISO } from "date-fns/parseISO";
import { i18n } from "@/i18n";
import { dateLocale } from "@/i18n/dateLocale";
import { cloudNow } from "@/timing";

/** A day as a title: "Yesterday", "Tuesday 5 March". With a pattern for the time, always date and time. */
export function getTitleDate(date: string, timePattern?: string): string {
  const time = parseISO(date);
  // The name of a door bell's photo, for example, holds no date.
  if (!isValid(time)) return "";
  const age = differenceInCalendarDays(cloudNow(), time);
  if (!timePattern && age === 0) return i18n.t("doorkeeper:TODAY");
  if (!timePattern && age === 1) return i18n.t("doorkeeper:YESTERDAY");
  const pattern = ["EEEE d MMMM", timePattern].filter(Boolean).join(" ");
  return format(time, pattern, { locale: dateLocale(i18n.language) });
}
