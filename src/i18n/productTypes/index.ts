import type { Registration } from "../types";
import { productTypesTexts_de } from "./de";
import { productTypesTexts_en } from "./en";
import { productTypesTexts_es } from "./es";
import { productTypesTexts_fr } from "./fr";
import { productTypesTexts_it } from "./it";
import { productTypesTexts_nl } from "./nl";
import { productTypesTexts_pt } from "./pt";

export const productTypes: Registration = {
  namespace: "productTypes",
  texts: {
    en: productTypesTexts_en,
    fr: productTypesTexts_fr,
    it: productTypesTexts_it,
    de: productTypesTexts_de,
    es: productTypesTexts_es,
    nl: productTypesTexts_nl,
    pt: productTypesTexts_pt,
  },
};
