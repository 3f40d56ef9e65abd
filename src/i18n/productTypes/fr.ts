import type { Translated } from "../types";
import type { productTypesTexts_en } from "./en";

export const productTypesTexts_fr: Translated<typeof productTypesTexts_en> = {
  HEATER: "Chauffages",
  LIGHT: "Éclairages",
  LIGHT_SCRIPT_LIGHT_PLEASURE: "Lumino-plaisir",
  GATE: "Portails",
  PLUG: "Prises",
  SHUTTER: "Volets",
};
