import type { Translated } from "../types";
import type { statusesTexts_en } from "./en";

export const statusesTexts_es: Translated<typeof statusesTexts_en> = {
  comfort: "Confort",
  "comfort-1": "Confort -1",
  "comfort-2": "Confort -2",
  eco: "Eco",
  off: "Apagado",
  on: "Encendido",
  "frost-free": "Antihielo",
  frost_free: "Antihielo",
  night: "Noche",
  absence: "Ausencia",
  holiday: "Vacaciones",
  auto: "Automático",
  manual: "Manual",
  learning: "Aprendizaje",
  humidity: "humedad",
  luminosity: "brillo",
  temperature: "temperatura",
  program: "Programa",
  watts: "consumo",
  watts_hp: "consumo punta",
  wattscost_hp: "coste punta",
};
