import type { Translated } from "../types";
import type { productTypesTexts_en } from "./en";

export const productTypesTexts_pt: Translated<typeof productTypesTexts_en> = {
  HEATER: "Aquecimentos",
  LIGHT: "Iluminação",
  LIGHT_SCRIPT_LIGHT_PLEASURE: "Prazer luminoso",
  GATE: "Portões",
  PLUG: "Tomadas",
  SHUTTER: "Estores",
};
