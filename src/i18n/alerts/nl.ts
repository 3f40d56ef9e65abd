/*
 * Holds the Dutch alert texts, typed against the English table, which is imported for its type
 * alone and adds nothing at run time.
 */
import type { Translated } from "../types";
import type { alertsTexts_en } from "./en";

/**
 * Here the number stands inside the phrase: count 1 gives "nog 1 melding", count 3 gives "nog 3
 * meldingen". This is why {{count}} belongs to the text and is not put in front by the caller. The
 * user is addressed as "je". "Mogelijk" in ACCESS_MAY_BE_OPEN carries the uncertainty and has to
 * stay.
 */
export const alertsTexts_nl: Translated<typeof alertsTexts_en> = {
  ANSWER_NOT_SENT: "Je antwoord is niet verzonden",
  ACCESS_NOT_OPEN: "De klantenservice heeft nog geen toegang tot je account.",
  ACCESS_MAY_BE_OPEN: "De klantenservice heeft mogelijk nog toegang tot je account.",
  TRY_AGAIN: "Opnieuw proberen",
  MORE: "nog {{count}} melding",
  MORE_plural: "nog {{count}} meldingen",
  FULL_SCREEN_TITLE: "Bezoek op de vergrendelde telefoon",
  FULL_SCREEN_BODY:
    "Als er iemand aanbelt, kan Kyvo de bezoeker op het vergrendelscherm tonen, zodat je meteen kunt antwoorden. Wie de vergrendelde telefoon in handen heeft, kan dan ook de deur en de poort openen. Je telefoon vraagt je dit toe te staan.",
  FULL_SCREEN_RIGHTS:
    "Sta Kyvo op de volgende pagina toe om op het vergrendelscherm te verschijnen en vanaf de achtergrond vensters te openen.",
  FULL_SCREEN_SETTINGS: "Instellingen openen",
};
