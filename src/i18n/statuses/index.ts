import type { Registration } from "../types";
import { statusesTexts_de } from "./de";
import { statusesTexts_en } from "./en";
import { statusesTexts_es } from "./es";
import { statusesTexts_fr } from "./fr";
import { statusesTexts_it } from "./it";
import { statusesTexts_nl } from "./nl";
import { statusesTexts_pt } from "./pt";

export const statuses: Registration = {
  namespace: "statuses",
  texts: {
    en: statusesTexts_en,
    fr: statusesTexts_fr,
    it: statusesTexts_it,
    de: statusesTexts_de,
    es: statusesTexts_es,
    nl: statusesTexts_nl,
    pt: statusesTexts_pt,
  },
};
