import type { TextTable } from "../types";

export const alertsTexts_de = {
  ANSWER_NOT_SENT: "Ihre Antwort wurde nicht gesendet",
  ACCESS_NOT_OPEN: "Der Kundenservice hat noch keinen Zugriff auf Ihr Konto.",
  ACCESS_MAY_BE_OPEN: "Der Kundenservice hat möglicherweise noch Zugriff auf Ihr Konto.",
  TRY_AGAIN: "Erneut versuchen",
} satisfies TextTable;
