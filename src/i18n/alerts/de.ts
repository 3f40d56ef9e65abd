import type { Translated } from "../types";
import type { alertsTexts_en } from "./en";

export const alertsTexts_de: Translated<typeof alertsTexts_en> = {
  ANSWER_NOT_SENT: "Ihre Antwort wurde nicht gesendet",
  ACCESS_NOT_OPEN: "Der Kundenservice hat noch keinen Zugriff auf Ihr Konto.",
  ACCESS_MAY_BE_OPEN: "Der Kundenservice hat möglicherweise noch Zugriff auf Ihr Konto.",
  TRY_AGAIN: "Erneut versuchen",
  MORE: "{{count}} weitere Meldung",
  MORE_plural: "{{count}} weitere Meldungen",
};
