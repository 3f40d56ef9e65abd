import type { Translated } from "../types";
import type { statusesTexts_en } from "./en";

export const statusesTexts_nl: Translated<typeof statusesTexts_en> = {
  comfort: "Comfort",
  "comfort-1": "Comfort -1",
  "comfort-2": "Comfort -2",
  eco: "Eco",
  off: "Uit",
  on: "Aan",
  "frost-free": "Vorstbeveiliging",
  frost_free: "Vorstbeveiliging",
  night: "Nacht",
  absence: "Afwezig",
  holiday: "Vakantie",
  auto: "Automatisch",
  manual: "Handmatig",
  learning: "Leren",
  humidity: "vochtigheid",
  luminosity: "helderheid",
  temperature: "temperatuur",
  program: "Programma",
  watts: "verbruik",
  watts_hp: "piekverbruik",
  wattscost_hp: "piekkosten",
};
