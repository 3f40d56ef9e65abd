import type { Translated } from "../types";
import type { productTypesTexts_en } from "./en";

export const productTypesTexts_de: Translated<typeof productTypesTexts_en> = {
  HEATER: "Heizungen",
  LIGHT: "Beleuchtung",
  LIGHT_SCRIPT_LIGHT_PLEASURE: "Wohlfühllicht",
  GATE: "Tore",
  PLUG: "Steckdosen",
  SHUTTER: "Rollläden",
};
