import type { TextTable } from "../types";

export const heaterTexts_fr = {
  BOILER_STATUS_LABEL: "État de la chaudière",
  GIVE_NAME_TITLE: "Nommer l'appareil",
  GIVE_NAME_QUESTION: "Donner un nom à votre module de chauffage",
  DEVICE_ON: "Appareil allumé",
  DEVICE_OFF: "Appareil éteint",
  PARAMETERS_HEADER: "Paramètres",
  DEVIVCE_NAME: "Nom de l'appareil",
  ELECTRIC_CONSUMPTION: "Consommation électrique",
  MONTHLY_CONSUMPTION: "{{k}} kw, ce mois-ci",
} satisfies TextTable;
