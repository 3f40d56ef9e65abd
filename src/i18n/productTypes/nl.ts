import type { Translated } from "../types";
import type { productTypesTexts_en } from "./en";

export const productTypesTexts_nl: Translated<typeof productTypesTexts_en> = {
  HEATER: "Verwarming",
  LIGHT: "Verlichting",
  LIGHT_SCRIPT_LIGHT_PLEASURE: "Lichtbeleving",
  GATE: "Poorten",
  PLUG: "Stopcontacten",
  SHUTTER: "Rolluiken",
};
