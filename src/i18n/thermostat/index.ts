import type { Registration } from "../types";
import { thermostatTexts_de } from "./de";
import { thermostatTexts_en } from "./en";
import { thermostatTexts_es } from "./es";
import { thermostatEditorTexts_fr, thermostatTexts_fr } from "./fr";
import { thermostatTexts_it } from "./it";
import { thermostatTexts_nl } from "./nl";
import { thermostatTexts_pt } from "./pt";

export const tns = "thermostat";

export const thermostat: Registration = {
  namespace: tns,
  texts: {
    en: thermostatTexts_en,
    fr: thermostatTexts_fr,
    it: thermostatTexts_it,
    de: thermostatTexts_de,
    es: thermostatTexts_es,
    nl: thermostatTexts_nl,
    pt: thermostatTexts_pt,
  },
};

export const thermostatEditors: Registration = { namespace: tns, texts: { fr: thermostatEditorTexts_fr } };
