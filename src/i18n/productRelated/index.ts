import type { Registration } from "../types";
import { productRelatedTexts_de } from "./de";
import { productRelatedTexts_en } from "./en";
import { productRelatedTexts_es } from "./es";
import { productRelatedTexts_fr } from "./fr";
import { productRelatedTexts_it } from "./it";

export const productRelated: Registration = {
  namespace: "productRelated",
  texts: {
    en: productRelatedTexts_en,
    fr: productRelatedTexts_fr,
    it: productRelatedTexts_it,
    de: productRelatedTexts_de,
    es: productRelatedTexts_es,
  },
};
