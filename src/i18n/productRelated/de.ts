import type { Translated } from "../types";
import type { productRelatedTexts_en } from "./en";

export const productRelatedTexts_de: Translated<typeof productRelatedTexts_en> = {
  SELECT_PRODUCT_TITLE: "Welches Gerät möchten Sie hinzufügen?",
  "EZSP-WIREPILOT_SHORT_DESCRIPTION": "Pilotdraht",
  ORBELLE_NAME: "ORBELLE",
  ORBELLE_SHORT_DESCRIPTION: "Gateway für Einfahrts- und Garagentore",
  GW_THERMOSTAT_NAME: "GW-Thermostat",
  GW_THERMOSTAT_SHORT_DESCRIPTION: "Über das Gateway verbundenes Thermostat",
};
