import type { Registration } from "../types";
import { motorGuideTexts_de } from "./de";
import { motorGuideTexts_en } from "./en";
import { motorErrorTexts_de } from "./errors/de";
import { motorErrorTexts_en } from "./errors/en";
import { motorErrorTexts_es } from "./errors/es";
import { motorErrorTexts_fr } from "./errors/fr";
import { motorErrorTexts_it } from "./errors/it";
import { motorGuideTexts_fr } from "./fr";
import { motorGuideTexts_it } from "./it";
import { motorTexts_fr } from "./questionnaire/fr";

export { motorErrorMessageKey } from "./motorErrorMessageKey";

export const tns = "motor";

export const motorGuide: Registration = {
  namespace: tns,
  texts: {
    fr: motorGuideTexts_fr,
    en: motorGuideTexts_en,
    it: motorGuideTexts_it,
    es: motorGuideTexts_en,
    de: motorGuideTexts_de,
  },
};

export const motorErrors: Registration = {
  namespace: tns,
  texts: {
    fr: motorErrorTexts_fr,
    en: motorErrorTexts_en,
    it: motorErrorTexts_it,
    es: motorErrorTexts_es,
    de: motorErrorTexts_de,
  },
};

export const motorQuestionnaire: Registration = { namespace: tns, texts: { fr: motorTexts_fr } };
