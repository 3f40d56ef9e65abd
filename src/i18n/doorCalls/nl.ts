import type { Translated } from "../types";
import type { doorCallsTexts_en } from "./en";

export const doorCallsTexts_nl: Translated<typeof doorCallsTexts_en> = {
  ANSWER: "Opnemen",
  HANG_UP: "Ophangen",
  LOOK: "Kijken wie er is",
  CHANGE_SHAPE: "Beeldformaat wijzigen",
  SNAPSHOT: "Foto maken",
  TALK: "Vasthouden om te praten",
  RECORD: "Vasthouden om te filmen",
  LOUDSPEAKER: "Luidspreker",
  SHOW_MY_PICTURE: "Mijn beeld tonen",
  HIDE_MY_PICTURE: "Mijn beeld verbergen",
  COPY_DEBUG_DATA: "Gespreksgegevens kopiëren",
  OPEN_GATE: "Poort openen",
  GATE_IS_OPEN: "De poort is al open.",
  GATE_IS_OPENING: "De poort gaat al open.",
  OPEN_DOOR: "Deur openen",
  NOT_REACHED: "De deur is niet bereikbaar.",
  NO_CONNECTION: "Je telefoon heeft geen verbinding met de server. Controleer je wifi of mobiele data.",
  DOOR_OFFLINE: "De deurintercom is offline.",
  CONNECTION_LOST: "De verbinding met de deur is verbroken.",
  CALL_REFUSED: "De deur heeft het gesprek niet aangenomen.",
  CALL_ENDED: "Het gesprek is beëindigd.",
  CALL_AGAIN: "Opnieuw bellen",
  NO_MICROPHONE:
    "De microfoon van je telefoon is niet beschikbaar: je ziet en hoort de deur, maar niemand hoort jou.",
  MICROPHONE_NOT_ALLOWED_YET: "Niemand hoort je nog: ontgrendel je telefoon en sta de microfoon toe.",
  NO_CAMERA: "De camera van je telefoon is niet beschikbaar: de bezoeker hoort je, maar ziet je niet.",
  CALLS: "Oproepen",
  CALL_GOES_ON: "De oproep loopt door. Druk om terug te keren.",
};
