import type { Translated } from "../types";
import type { heaterTexts_en } from "./en";

export const heaterTexts_es: Translated<typeof heaterTexts_en> = {
  BOILER_STATUS_LABEL: "Estado de la caldera",
  GIVE_NAME_TITLE: "Nombre del dispositivo",
  GIVE_NAME_QUESTION: "Ponle un nombre a tu módulo de calefacción",
  DEVICE_ON: "Dispositivo encendido",
  DEVICE_OFF: "Dispositivo apagado",
  PARAMETERS_HEADER: "Ajustes",
  DEVIVCE_NAME: "Nombre del dispositivo",
  ELECTRIC_CONSUMPTION: "Consumo eléctrico",
  MONTHLY_CONSUMPTION: "{{k}} kW, este mes",
  ADVANCED_PARAMETERS_DESCRIPTION: "Cambia el nombre, el modo y las temperaturas de tu termostato.",
};
