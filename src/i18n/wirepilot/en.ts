import type { TextTable } from "../types";

export const wirepilotTexts_en = {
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
} satisfies TextTable;
