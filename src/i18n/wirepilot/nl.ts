import type { Translated } from "../types";
import type { wirepilotTexts_en } from "./en";

export const wirepilotTexts_nl: Translated<typeof wirepilotTexts_en> = {
  GIVE_NAME_TITLE: "Naam van het apparaat",
  GIVE_NAME_QUESTION: "Geef je verwarmingsmodule een naam",
  NAME_1: "Stuurdraad",
  NAME_2: "Verwarming",
  NAME_CUSTOM: "Aanpassen...",
  SELECT_ROOM_TITLE: "Kies een kamer",
  SELECT_ROOM_QUESTION: "In welke kamer staat je apparaat?",
  ROOM_1: "Woonkamer",
  ROOM_2: "Slaapkamer van de ouders",
  ROOM_3: "Kinderkamer",
  PAIRING_COMPLETE: "De installatie is voltooid!",
  CURRENT_MODE: "Huidige modus",
  CURRENT_MODE_SHORT: "Modus",
  DEVICE_ON: "Apparaat aan",
  DEVICE_OFF: "Apparaat uit",
  PARAMETERS_HEADER: "Instellingen",
  DEVICE_NAME: "Naam van het apparaat",
};
