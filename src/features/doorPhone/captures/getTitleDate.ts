import { format } from "date-fns/format";
import { isToday } from "date-fns/isToday";
import { isValid } from "date-fns/isValid";
import { isYesterday } from "date-fns/isYesterday";
import { parseISO } from "date-fns/parseISO";
import { i18n } from "@/i18n";
import { dateLocale } from "@/i18n/dateLocale";

/** A day as a title: "Yesterday", "Tuesday 5 March". With a pattern for the time, always date and time. */
export function getTitleDate(date: string, timePattern?: string): string {
  const time = parseISO(date);
  // A door bell's photo, for one, has no date in its name.
  if (!isValid(time)) return "";
  if (!timePattern && isToday(time)) return i18n.t("doorkeeper:TODAY");
  if (!timePattern && isYesterday(time)) return i18n.t("doorkeeper:YESTERDAY");
  const pattern = ["EEEE d MMMM", timePattern].filter(Boolean).join(" ");
  return format(time, pattern, { locale: dateLocale(i18n.language) });
}
