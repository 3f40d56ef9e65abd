/*
 * Offers one set of catalogue texts in five languages under two namespaces, so that lookups in
 * either find the same wording.
 */
import type { Registration, TextsByLanguage } from "../types";
import { catalogueTexts_de } from "./de";
import { catalogueTexts_en } from "./en";
import { catalogueTexts_es } from "./es";
import { catalogueTexts_fr } from "./fr";
import { catalogueTexts_it } from "./it";

/**
 * Both registrations hold this same object, so an edit reaches both namespaces.
 */
const texts: TextsByLanguage = {
  en: catalogueTexts_en,
  fr: catalogueTexts_fr,
  it: catalogueTexts_it,
  de: catalogueTexts_de,
  es: catalogueTexts_es,
};

export const catalogue: Registration = { namespace: "productRelated", texts };

/** The catalogue's lists look their rows up among the product names. */
export const catalogueProductNames: Registration = { namespace: "productKavela", texts };
