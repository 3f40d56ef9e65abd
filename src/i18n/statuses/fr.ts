import type { Translated } from "../types";
import type { statusesTexts_en } from "./en";

export const statusesTexts_fr: Translated<typeof statusesTexts_en> = {
  comfort: "Confort",
  "comfort-1": "Confort -1",
  "comfort-2": "Confort -2",
  eco: "Éco",
  off: "Éteint",
  on: "Allumé",
  "frost-free": "Hors-gel",
  frost_free: "Hors-gel",
  night: "Nuit",
  absence: "Absence",
  holiday: "Vacances",
  auto: "Automatique",
  manual: "Manuel",
  learning: "Apprentissage",
  humidity: "humidité",
  luminosity: "luminosité",
  temperature: "température",
  program: "Programme",
  watts: "consommation",
  watts_hp: "consommation h.p.",
  wattscost_hp: "coût h.p.",
};
