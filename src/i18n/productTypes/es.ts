import type { Translated } from "../types";
import type { productTypesTexts_en } from "./en";

export const productTypesTexts_es: Translated<typeof productTypesTexts_en> = {
  HEATER: "Calefacción",
  LIGHT: "Iluminación",
  LIGHT_SCRIPT_LIGHT_PLEASURE: "Luz y bienestar",
  GATE: "Portones",
  PLUG: "Enchufes",
  SHUTTER: "Persianas",
};
