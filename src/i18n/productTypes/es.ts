import type { Translated } from "../types";
import type { productTypesTexts_en } from "./en";

export const productTypesTexts_es: Translated<typeof productTypesTexts_en> = {
  HEATER: "Calefacciones",
  LIGHT: "Iluminación",
  LIGHT_SCRIPT_LIGHT_PLEASURE: "Luz y placer",
  GATE: "Portones",
  PLUG: "Enchufes",
  SHUTTER: "Persianas",
};
