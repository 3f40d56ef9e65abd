import type { Registration } from "../types";
import { accountTexts_de } from "./de";
import { accountTexts_en } from "./en";
import { accountTexts_es } from "./es";
import { accountTexts_fr } from "./fr";
import { accountTexts_it } from "./it";

export const account: Registration = {
  namespace: "account",
  texts: {
    en: accountTexts_en,
    fr: accountTexts_fr,
    it: accountTexts_it,
    de: accountTexts_de,
    es: accountTexts_es,
  },
};
