/*
 * Bundles the Bluetooth texts of five languages into one registration, keyed by language code.
 */
import type { Registration } from "../types";
import { bluetoothTexts_de } from "./de";
import { bluetoothTexts_en } from "./en";
import { bluetoothTexts_es } from "./es";
import { bluetoothTexts_fr } from "./fr";
import { bluetoothTexts_it } from "./it";

/**
 * Exported so that other modules can name the namespace without retyping it.
 */
export const tns = "bluetooth";

export const bluetooth: Registration = {
  namespace: tns,
  texts: {
    en: bluetoothTexts_en,
    fr: bluetoothTexts_fr,
    it: bluetoothTexts_it,
    de: bluetoothTexts_de,
    es: bluetoothTexts_es,
  },
};
