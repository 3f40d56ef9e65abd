import type { Translated } from "../types";
import type { productTypesTexts_en } from "./en";

export const productTypesTexts_it: Translated<typeof productTypesTexts_en> = {
  HEATER: "Riscaldamento",
  LIGHT: "Illuminazione",
  LIGHT_SCRIPT_LIGHT_PLEASURE: "Luce e benessere",
  GATE: "Cancelli",
  PLUG: "Prese",
  SHUTTER: "Tapparelle",
};
