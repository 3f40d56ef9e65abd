import type { Registration } from "../types";
import { heaterTexts_de } from "./de";
import { heaterTexts_en } from "./en";
import { heaterTexts_es } from "./es";
import { heaterTexts_fr } from "./fr";
import { heaterTexts_it } from "./it";

export const tns = "heater";

export const heater: Registration = {
  namespace: tns,
  texts: {
    en: heaterTexts_en,
    fr: heaterTexts_fr,
    it: heaterTexts_it,
    de: heaterTexts_de,
    es: heaterTexts_es,
  },
};
