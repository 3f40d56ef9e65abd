import type { Translated } from "../types";
import type { wirepilotTexts_en } from "./en";

export const wirepilotTexts_pt: Translated<typeof wirepilotTexts_en> = {
  GIVE_NAME_TITLE: "Nome do dispositivo",
  GIVE_NAME_QUESTION: "Dê um nome ao seu módulo de aquecimento",
  NAME_1: "Fio-piloto",
  NAME_2: "Aquecimento",
  NAME_CUSTOM: "Personalizar...",
  SELECT_ROOM_TITLE: "Escolha uma divisão",
  SELECT_ROOM_QUESTION: "Em que divisão está o seu dispositivo?",
  ROOM_1: "Sala",
  ROOM_2: "Quarto dos pais",
  ROOM_3: "Quarto das crianças",
  PAIRING_COMPLETE: "A instalação está concluída!",
  CURRENT_MODE: "Modo atual",
  CURRENT_MODE_SHORT: "Modo",
  DEVICE_ON: "Dispositivo ligado",
  DEVICE_OFF: "Dispositivo desligado",
  PARAMETERS_HEADER: "Definições",
  DEVICE_NAME: "Nome do dispositivo",
};
