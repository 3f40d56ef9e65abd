import type { Translated } from "../types";
import type { productTypesTexts_en } from "./en";

export const productTypesTexts_pt: Translated<typeof productTypesTexts_en> = {
  HEATER: "Aquecimento",
  LIGHT: "Iluminação",
  LIGHT_SCRIPT_LIGHT_PLEASURE: "Luz e bem-estar",
  GATE: "Portões",
  PLUG: "Tomadas",
  SHUTTER: "Estores",
};
