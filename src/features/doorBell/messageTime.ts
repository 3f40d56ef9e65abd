import { i18n } from "@/i18n";
import { calendarPhrase } from "@/i18n/calendarPhrase";

/** Who came, and when: "Lena - yesterday at 14:07". */
export function buildMessageTime(time: string | number | Date, name?: string | false): string {
  const phrase = calendarPhrase(time, i18n.language, "dd/MM/yyyy - HH:mm");
  return `${name || i18n.t("qrbasic:CONTACT_UNKNOWN")} - ${phrase}`;
}
