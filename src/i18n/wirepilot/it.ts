import type { Translated } from "../types";
import type { wirepilotTexts_en } from "./en";

export const wirepilotTexts_it: Translated<typeof wirepilotTexts_en> = {
  GIVE_NAME_TITLE: "Nome del dispositivo",
  GIVE_NAME_QUESTION: "Dai un nome al tuo modulo di riscaldamento",
  NAME_1: "Filo pilota",
  NAME_2: "Riscaldamento",
  NAME_CUSTOM: "Personalizza...",
  SELECT_ROOM_TITLE: "Scegli una stanza",
  SELECT_ROOM_QUESTION: "In quale stanza si trova il dispositivo?",
  ROOM_1: "Soggiorno",
  ROOM_2: "Camera dei genitori",
  ROOM_3: "Camera dei bambini",
  PAIRING_COMPLETE: "L’installazione è completata!",
  CURRENT_MODE: "Modalità attuale",
  CURRENT_MODE_SHORT: "Modalità",
  DEVICE_ON: "Dispositivo acceso",
  DEVICE_OFF: "Dispositivo spento",
  PARAMETERS_HEADER: "Impostazioni",
  DEVICE_NAME: "Nome del dispositivo",
};
