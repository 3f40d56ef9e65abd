import type { Translated } from "../types";
import type { productRelatedTexts_en } from "./en";

export const productRelatedTexts_it: Translated<typeof productRelatedTexts_en> = {
  SELECT_PRODUCT_TITLE: "Quale dispositivo vuoi aggiungere?",
  "EZSP-WIREPILOT_SHORT_DESCRIPTION": "filo pilota",
  ORBELLE_NAME: "ORBELLE",
  ORBELLE_SHORT_DESCRIPTION: "Gateway per cancelli e porte da garage",
  GW_THERMOSTAT_NAME: "Termostato GW",
  GW_THERMOSTAT_SHORT_DESCRIPTION: "Termostato connesso tramite il gateway",
};
