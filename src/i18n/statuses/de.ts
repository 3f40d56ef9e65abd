import type { Translated } from "../types";
import type { statusesTexts_en } from "./en";

export const statusesTexts_de: Translated<typeof statusesTexts_en> = {
  comfort: "Komfort",
  "comfort-1": "Komfort -1",
  "comfort-2": "Komfort -2",
  eco: "Eco",
  off: "Aus",
  on: "Ein",
  "frost-free": "Frostschutz",
  frost_free: "Frostschutz",
  night: "Nacht",
  absence: "Abwesenheit",
  holiday: "Urlaub",
  auto: "Automatik",
  manual: "Manuell",
  learning: "Lernen",
  humidity: "Feuchtigkeit",
  luminosity: "Helligkeit",
  temperature: "Temperatur",
  program: "Programm",
  watts: "Verbrauch",
  watts_hp: "Verbrauch HT",
  wattscost_hp: "Kosten HT",
};
