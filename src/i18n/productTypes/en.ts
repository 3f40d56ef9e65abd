import type { TextTable } from "../types";

export const productTypesTexts_en = {
  HEATER: "Heaters",
  LIGHT: "Lighting",
  LIGHT_SCRIPT_LIGHT_PLEASURE: "Lumino-pleasure",
  GATE: "Portals",
  PLUG: "Taken",
  SHUTTER: "Shutters",
} satisfies TextTable;
