import type { Translated } from "../types";
import type { wirepilotTexts_en } from "./en";

export const wirepilotTexts_de: Translated<typeof wirepilotTexts_en> = {
  GIVE_NAME_TITLE: "Gerät benennen",
  GIVE_NAME_QUESTION: "Geben Sie Ihrem Heizmodul einen Namen",
  NAME_1: "Pilotdraht",
  NAME_2: "Heizung",
  NAME_CUSTOM: "Anpassen...",
  SELECT_ROOM_TITLE: "Raum wählen",
  SELECT_ROOM_QUESTION: "In welchem Raum steht Ihr Gerät?",
  ROOM_1: "Wohnzimmer",
  ROOM_2: "Elternschlafzimmer",
  ROOM_3: "Kinderzimmer",
  PAIRING_COMPLETE: "Die Installation ist abgeschlossen!",
  CURRENT_MODE: "Aktueller Modus",
  CURRENT_MODE_SHORT: "Modus",
  DEVICE_ON: "Gerät ein",
  DEVICE_OFF: "Gerät aus",
  PARAMETERS_HEADER: "Einstellungen",
  DEVICE_NAME: "Gerätename",
};
