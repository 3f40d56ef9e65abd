import type { Registration } from "../types";
import { scenariosTexts_de } from "./de";
import { scenariosTexts_en } from "./en";
import { scenariosTexts_es } from "./es";
import { scenariosTexts_fr } from "./fr";
import { scenariosTexts_it } from "./it";
import { scenariosTexts_nl } from "./nl";
import { scenariosTexts_pt } from "./pt";

export const scenarios: Registration = {
  namespace: "scenarios",
  texts: {
    en: scenariosTexts_en,
    fr: scenariosTexts_fr,
    it: scenariosTexts_it,
    de: scenariosTexts_de,
    es: scenariosTexts_es,
    nl: scenariosTexts_nl,
    pt: scenariosTexts_pt,
  },
};
