import type { Translated } from "../types";
import type { wirepilotTexts_en } from "./en";

export const wirepilotTexts_es: Translated<typeof wirepilotTexts_en> = {
  GIVE_NAME_TITLE: "Nombre del dispositivo",
  GIVE_NAME_QUESTION: "Ponle un nombre a tu módulo de calefacción",
  NAME_1: "Hilo piloto",
  NAME_2: "Calefacción",
  NAME_CUSTOM: "Personalizar...",
  SELECT_ROOM_TITLE: "Elige una habitación",
  SELECT_ROOM_QUESTION: "¿En qué habitación está tu dispositivo?",
  ROOM_1: "Salón",
  ROOM_2: "Dormitorio de los padres",
  ROOM_3: "Dormitorio de los niños",
  PAIRING_COMPLETE: "¡La instalación ha terminado!",
  CURRENT_MODE: "Modo actual",
  CURRENT_MODE_SHORT: "Modo",
  DEVICE_ON: "Dispositivo encendido",
  DEVICE_OFF: "Dispositivo apagado",
  PARAMETERS_HEADER: "Ajustes",
  DEVICE_NAME: "Nombre del dispositivo",
};
