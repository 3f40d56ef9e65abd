import type { TextTable } from "../types";

export const alertsTexts_nl = {
  ANSWER_NOT_SENT: "Je antwoord is niet verzonden",
  ACCESS_NOT_OPEN: "De klantenservice heeft nog geen toegang tot je account.",
  ACCESS_MAY_BE_OPEN: "De klantenservice heeft mogelijk nog toegang tot je account.",
  TRY_AGAIN: "Opnieuw proberen",
} satisfies TextTable;
