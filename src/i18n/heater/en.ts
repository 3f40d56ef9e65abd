import type { TextTable } from "../types";

export const heaterTexts_en = {
  BOILER_STATUS_LABEL: "Boiler status",
  GIVE_NAME_TITLE: "Name the device",
  GIVE_NAME_QUESTION: "Give your heating module a name",
  DEVICE_ON: "Device on",
  DEVICE_OFF: "Device off",
  PARAMETERS_HEADER: "Settings",
  DEVIVCE_NAME: "Device name",
  ELECTRIC_CONSUMPTION: "Electricity consumption",
  MONTHLY_CONSUMPTION: "{{k}} kw, this month",
  ADVANCED_PARAMETERS_DESCRIPTION: "Change the name, the mode and the temperatures of your thermostat.",
} satisfies TextTable;
