import type { Translated } from "../types";
import type { productTypesTexts_en } from "./en";

export const productTypesTexts_it: Translated<typeof productTypesTexts_en> = {
  HEATER: "Riscaldamenti",
  LIGHT: "Illuminazione",
  LIGHT_SCRIPT_LIGHT_PLEASURE: "Piacere luminoso",
  GATE: "Cancelli",
  PLUG: "Prese",
  SHUTTER: "Tapparelle",
};
