import type { Language, Registration, Translated } from "../types";
import type { wirepilotTexts_fr } from "../wirepilot/fr";

const en: Translated<typeof wirepilotTexts_fr> = {
  GIVE_NAME_TITLE: "Name the device",
  GIVE_NAME_QUESTION: "Give your heating module a name",
  NAME_1: "Pilot wire",
  NAME_2: "Heating",
  NAME_CUSTOM: "Personalize...",
  SELECT_ROOM_TITLE: "Choose a room",
  SELECT_ROOM_QUESTION: "Which room is your device in?",
  ROOM_1: "Living room",
  ROOM_2: "Parents’ bedroom",
  ROOM_3: "Children’s bedroom",
  PAIRING_COMPLETE: "Your installation is complete!",
  CURRENT_MODE: "Current mode",
  CURRENT_MODE_SHORT: "Mode",
  DEVICE_ON: "Device on",
  DEVICE_OFF: "Device off",
  PARAMETERS_HEADER: "Settings",
  DEVICE_NAME: "Device name",
};

/** What cards and detail pages say every day. */
type CardTexts = Pick<typeof en, "CURRENT_MODE" | "CURRENT_MODE_SHORT" | "DEVICE_ON" | "DEVICE_OFF">;

const cards: Record<Exclude<Language, "en" | "fr">, CardTexts> = {
  it: {
    CURRENT_MODE: "Modalità attuale",
    CURRENT_MODE_SHORT: "Modalità",
    DEVICE_ON: "Dispositivo acceso",
    DEVICE_OFF: "Dispositivo spento",
  },
  de: {
    CURRENT_MODE: "Aktueller Modus",
    CURRENT_MODE_SHORT: "Modus",
    DEVICE_ON: "Gerät ein",
    DEVICE_OFF: "Gerät aus",
  },
  es: {
    CURRENT_MODE: "Modo actual",
    CURRENT_MODE_SHORT: "Modo",
    DEVICE_ON: "Dispositivo encendido",
    DEVICE_OFF: "Dispositivo apagado",
  },
  nl: {
    CURRENT_MODE: "Huidige modus",
    CURRENT_MODE_SHORT: "Modus",
    DEVICE_ON: "Apparaat aan",
    DEVICE_OFF: "Apparaat uit",
  },
  pt: {
    CURRENT_MODE: "Modo atual",
    CURRENT_MODE_SHORT: "Modo",
    DEVICE_ON: "Dispositivo ligado",
    DEVICE_OFF: "Dispositivo desligado",
  },
};

export const wirepilotCompletions: Registration = { namespace: "wirepilot", texts: { en, ...cards } };
