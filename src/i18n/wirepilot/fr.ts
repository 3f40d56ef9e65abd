import type { Translated } from "../types";
import type { wirepilotTexts_en } from "./en";

export const wirepilotTexts_fr: Translated<typeof wirepilotTexts_en> = {
  GIVE_NAME_TITLE: "Nommer l'appareil",
  GIVE_NAME_QUESTION: "Donner un nom à votre module de chauffage",
  NAME_1: "Fil pilote",
  NAME_2: "Chauffage",
  NAME_CUSTOM: "Personnaliser...",
  SELECT_ROOM_TITLE: "Choisir une pièce",
  SELECT_ROOM_QUESTION: "Dans quelle pièce est votre appareil ?",
  ROOM_1: "Salon",
  ROOM_2: "Chambre parent",
  ROOM_3: "Chambre enfant",
  PAIRING_COMPLETE: "Votre installation est terminée !",
  CURRENT_MODE: "Mode en cours",
  CURRENT_MODE_SHORT: "Mode",
  DEVICE_ON: "Appareil allumé",
  DEVICE_OFF: "Appareil éteint",
  PARAMETERS_HEADER: "Paramètres",
  DEVICE_NAME: "Nom de l'appareil",
};
