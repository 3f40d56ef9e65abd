import type { Translated } from "../types";
import type { productRelatedTexts_en } from "./en";

export const productRelatedTexts_es: Translated<typeof productRelatedTexts_en> = {
  SELECT_PRODUCT_TITLE: "¿Qué dispositivo quieres añadir?",
  "EZSP-WIREPILOT_SHORT_DESCRIPTION": "hilo piloto",
  ORBELLE_NAME: "ORBELLE",
  ORBELLE_SHORT_DESCRIPTION: "Pasarela para portones y puertas de garaje",
  GW_THERMOSTAT_NAME: "Termostato GW",
  GW_THERMOSTAT_SHORT_DESCRIPTION: "Termostato conectado a través de la pasarela",
};
