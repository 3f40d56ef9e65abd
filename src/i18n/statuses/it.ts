import type { Translated } from "../types";
import type { statusesTexts_en } from "./en";

export const statusesTexts_it: Translated<typeof statusesTexts_en> = {
  comfort: "Comfort",
  "comfort-1": "Comfort -1",
  "comfort-2": "Comfort -2",
  eco: "Eco",
  off: "Spento",
  on: "Acceso",
  "frost-free": "Antigelo",
  frost_free: "Antigelo",
  night: "Notte",
  absence: "Assenza",
  holiday: "Vacanze",
  auto: "Automatico",
  manual: "Manuale",
  learning: "Apprendimento",
  humidity: "umidità",
  luminosity: "luminosità",
  temperature: "temperatura",
  program: "Programma",
  watts: "consumo",
  watts_hp: "consumo di punta",
  wattscost_hp: "costo di punta",
};
