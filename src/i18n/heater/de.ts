import type { Translated } from "../types";
import type { heaterTexts_en } from "./en";

export const heaterTexts_de: Translated<typeof heaterTexts_en> = {
  BOILER_STATUS_LABEL: "Status des Heizkessels",
  GIVE_NAME_TITLE: "Gerät benennen",
  GIVE_NAME_QUESTION: "Geben Sie Ihrem Heizmodul einen Namen",
  DEVICE_ON: "Gerät ein",
  DEVICE_OFF: "Gerät aus",
  PARAMETERS_HEADER: "Einstellungen",
  DEVIVCE_NAME: "Gerätename",
  ELECTRIC_CONSUMPTION: "Stromverbrauch",
  MONTHLY_CONSUMPTION: "{{k}} kW, diesen Monat",
  ADVANCED_PARAMETERS_DESCRIPTION: "Ändern Sie Name, Modus und Temperaturen Ihres Thermostats.",
};
