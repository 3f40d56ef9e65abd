/*
 * Holds the German alert texts, typed against the English table, which is imported for its type
 * alone and adds nothing at run time.
 */
import type { Translated } from "../types";
import type { alertsTexts_en } from "./en";

/**
 * MORE and MORE_plural are one text in two forms: count 1 gives "1 weitere Meldung", count 3 gives
 * "3 weitere Meldungen". The texts address the user as "Sie". ACCESS_MAY_BE_OPEN has to keep its
 * "möglicherweise", since it reports a doubt and not a state.
 */
export const alertsTexts_de: Translated<typeof alertsTexts_en> = {
  ANSWER_NOT_SENT: "Ihre Antwort wurde nicht gesendet",
  ACCESS_NOT_OPEN: "Der Kundenservice hat noch keinen Zugriff auf Ihr Konto.",
  ACCESS_MAY_BE_OPEN: "Der Kundenservice hat möglicherweise noch Zugriff auf Ihr Konto.",
  TRY_AGAIN: "Erneut versuchen",
  MORE: "{{count}} weitere Meldung",
  MORE_plural: "{{count}} weitere Meldungen",
  FULL_SCREEN_TITLE: "Besuch auf dem gesperrten Telefon",
  FULL_SCREEN_BODY:
    "Wenn jemand klingelt, kann Kyvo den Besuch auf dem Sperrbildschirm zeigen, damit Sie sofort antworten können. Wer das gesperrte Telefon in der Hand hat, kann dann auch Tür und Tor öffnen. Ihr Telefon möchte, dass Sie das erlauben.",
  FULL_SCREEN_RIGHTS:
    "Erlauben Sie Kyvo auf der nächsten Seite, auf dem Sperrbildschirm zu erscheinen und aus dem Hintergrund Fenster zu öffnen.",
  FULL_SCREEN_SETTINGS: "Einstellungen öffnen",
};
