/*
 * Gathers the seven language tables of the product-adding texts into one registration under a
 * single namespace.
 */
import type { Registration } from "../types";
import { addProductTexts_de } from "./de";
import { addProductTexts_en } from "./en";
import { addProductTexts_es } from "./es";
import { addProductTexts_fr } from "./fr";
import { addProductTexts_it } from "./it";
import { addProductTexts_nl } from "./nl";
import { addProductTexts_pt } from "./pt";

/**
 * The namespace is also written inside texts, as in $t(addProduct:START_AGAIN) in the French
 * table, so renaming it here alone breaks those references. Each key of texts is a language code.
 */
export const addProduct: Registration = {
  namespace: "addProduct",
  texts: {
    en: addProductTexts_en,
    fr: addProductTexts_fr,
    it: addProductTexts_it,
    de: addProductTexts_de,
    es: addProductTexts_es,
    nl: addProductTexts_nl,
    pt: addProductTexts_pt,
  },
};
