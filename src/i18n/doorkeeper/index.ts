import type { Registration } from "../types";
import { doorkeeperTexts_de } from "./de";
import { doorkeeperTexts_en } from "./en";
import { doorkeeperTexts_es } from "./es";
import { doorkeeperTexts_fr } from "./fr";
import { doorkeeperTexts_it } from "./it";

export const doorkeeper: Registration = {
  namespace: "doorkeeper",
  texts: {
    en: doorkeeperTexts_en,
    fr: doorkeeperTexts_fr,
    it: doorkeeperTexts_it,
    de: doorkeeperTexts_de,
    es: doorkeeperTexts_es,
  },
};
