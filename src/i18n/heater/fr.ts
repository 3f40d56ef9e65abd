import type { Translated } from "../types";
import type { heaterTexts_en } from "./en";

export const heaterTexts_fr: Translated<typeof heaterTexts_en> = {
  BOILER_STATUS_LABEL: "État de la chaudière",
  GIVE_NAME_TITLE: "Nommer l'appareil",
  GIVE_NAME_QUESTION: "Donner un nom à votre module de chauffage",
  DEVICE_ON: "Appareil allumé",
  DEVICE_OFF: "Appareil éteint",
  PARAMETERS_HEADER: "Paramètres",
  DEVIVCE_NAME: "Nom de l'appareil",
  ELECTRIC_CONSUMPTION: "Consommation électrique",
  MONTHLY_CONSUMPTION: "{{k}} kw, ce mois-ci",
  ADVANCED_PARAMETERS_DESCRIPTION: "Modifiez le nom, le mode et les températures de votre thermostat.",
};
