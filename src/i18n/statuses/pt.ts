import type { Translated } from "../types";
import type { statusesTexts_en } from "./en";

export const statusesTexts_pt: Translated<typeof statusesTexts_en> = {
  comfort: "Conforto",
  "comfort-1": "Conforto -1",
  "comfort-2": "Conforto -2",
  eco: "Eco",
  off: "Desligado",
  on: "Ligado",
  "frost-free": "Antigelo",
  frost_free: "Antigelo",
  night: "Noite",
  absence: "Ausência",
  holiday: "Férias",
  auto: "Automático",
  manual: "Manual",
  learning: "Aprendizagem",
  humidity: "humidade",
  luminosity: "luminosidade",
  temperature: "temperatura",
  program: "Programa",
  watts: "consumo",
  watts_hp: "consumo de ponta",
  wattscost_hp: "custo de ponta",
};
