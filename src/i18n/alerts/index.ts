import type { Registration } from "../types";
import { alertsTexts_de } from "./de";
import { alertsTexts_en } from "./en";
import { alertsTexts_es } from "./es";
import { alertsTexts_fr } from "./fr";
import { alertsTexts_it } from "./it";
import { alertsTexts_nl } from "./nl";
import { alertsTexts_pt } from "./pt";

/** What alerts tell beside the texts that the cloud sends. */
export const alerts: Registration = {
  namespace: "alerts",
  texts: {
    en: alertsTexts_en,
    fr: alertsTexts_fr,
    it: alertsTexts_it,
    de: alertsTexts_de,
    es: alertsTexts_es,
    nl: alertsTexts_nl,
    pt: alertsTexts_pt,
  },
};
