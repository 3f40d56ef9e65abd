import type { Translated } from "../types";
import type { alertsTexts_en } from "./en";

export const alertsTexts_nl: Translated<typeof alertsTexts_en> = {
  ANSWER_NOT_SENT: "Je antwoord is niet verzonden",
  ACCESS_NOT_OPEN: "De klantenservice heeft nog geen toegang tot je account.",
  ACCESS_MAY_BE_OPEN: "De klantenservice heeft mogelijk nog toegang tot je account.",
  TRY_AGAIN: "Opnieuw proberen",
  MORE: "nog {{count}} melding",
  MORE_plural: "nog {{count}} meldingen",
};
