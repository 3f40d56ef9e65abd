import type { Registration } from "../types";
import { translationTexts_de } from "./de";
import { translationTexts_en } from "./en";
import { translationTexts_es } from "./es";
import { translationTexts_fr } from "./fr";
import { translationTexts_it } from "./it";
import { translationTexts_nl } from "./nl";
import { translationTexts_pt } from "./pt";

export const translation: Registration = {
  namespace: "translation",
  texts: {
    en: translationTexts_en,
    fr: translationTexts_fr,
    it: translationTexts_it,
    de: translationTexts_de,
    es: translationTexts_es,
    nl: translationTexts_nl,
    pt: translationTexts_pt,
  },
};

/** Currency and locale come with each amount, so one text serves every language. */
export const priceFormat: Registration = {
  namespace: "translation",
  texts: { en: { _price: "{{value, currency}}" } },
};

export const frenchAnswers: Registration = {
  namespace: "translation",
  texts: { fr: { YES: "Oui", NO: "Non", NAME: "Nom", FIRSTNAME: "Prénom" } },
};
