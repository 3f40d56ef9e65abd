import type { Translated } from "../types";
import type { heaterTexts_en } from "./en";

export const heaterTexts_it: Translated<typeof heaterTexts_en> = {
  BOILER_STATUS_LABEL: "Stato della caldaia",
  GIVE_NAME_TITLE: "Nome del dispositivo",
  GIVE_NAME_QUESTION: "Dai un nome al tuo modulo di riscaldamento",
  DEVICE_ON: "Dispositivo acceso",
  DEVICE_OFF: "Dispositivo spento",
  PARAMETERS_HEADER: "Impostazioni",
  DEVIVCE_NAME: "Nome del dispositivo",
  ELECTRIC_CONSUMPTION: "Consumo elettrico",
  MONTHLY_CONSUMPTION: "{{k}} kW, questo mese",
  ADVANCED_PARAMETERS_DESCRIPTION: "Modifica il nome, la modalità e le temperature del termostato.",
};
