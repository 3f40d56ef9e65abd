import type { Registration } from "../types";
import { doorCallsTexts_de } from "./de";
import { doorCallsTexts_en } from "./en";
import { doorCallsTexts_es } from "./es";
import { doorCallsTexts_fr } from "./fr";
import { doorCallsTexts_it } from "./it";
import { doorCallsTexts_nl } from "./nl";
import { doorCallsTexts_pt } from "./pt";

/** What a call with a door tells, and how its buttons are named for screen readers. */
export const doorCalls: Registration = {
  namespace: "doorCalls",
  texts: {
    en: doorCallsTexts_en,
    fr: doorCallsTexts_fr,
    it: doorCallsTexts_it,
    de: doorCallsTexts_de,
    es: doorCallsTexts_es,
    nl: doorCallsTexts_nl,
    pt: doorCallsTexts_pt,
  },
};
