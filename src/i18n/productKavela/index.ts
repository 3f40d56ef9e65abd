import type { Registration } from "../types";
import { productKavelaTexts_de } from "./de";
import { productKavelaTexts_en } from "./en";
import { productKavelaTexts_es } from "./es";
import { productKavelaTexts_fr } from "./fr";
import { productKavelaTexts_it } from "./it";
import { productKavelaTexts_nl } from "./nl";
import { productKavelaTexts_pt } from "./pt";

export const productKavela: Registration = {
  namespace: "productKavela",
  texts: {
    en: productKavelaTexts_en,
    fr: productKavelaTexts_fr,
    it: productKavelaTexts_it,
    de: productKavelaTexts_de,
    es: productKavelaTexts_es,
    nl: productKavelaTexts_nl,
    pt: productKavelaTexts_pt,
  },
};
