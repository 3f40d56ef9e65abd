/*
 * Supplies the `heater` namespace with a nearly full English table and a single French sentence.
 */
import type { heaterTexts_fr } from "../heater/fr";
import type { Registration, Translated } from "../types";

/**
 * The one omitted key needs no English text here; `{{k}}` takes the figure, so 12 gives "12 kw,
 * this month".
 */
const en: Translated<Omit<typeof heaterTexts_fr, "BOILER_STATUS_LABEL">> = {
  GIVE_NAME_TITLE: "Name the device",
  GIVE_NAME_QUESTION: "Give your heating module a name",
  DEVICE_ON: "Device on",
  DEVICE_OFF: "Device off",
  PARAMETERS_HEADER: "Settings",
  DEVIVCE_NAME: "Device name",
  ELECTRIC_CONSUMPTION: "Electricity consumption",
  MONTHLY_CONSUMPTION: "{{k}} kw, this month",
};

/**
 * The description is added after the spread because `en` does not hold that key.
 */
export const heaterCompletions: Registration = {
  namespace: "heater",
  texts: {
    en: {
      ...en,
      ADVANCED_PARAMETERS_DESCRIPTION: "Change the name, the mode and the temperatures of your thermostat.",
    },
    fr: {
      ADVANCED_PARAMETERS_DESCRIPTION: "Modifiez le nom, le mode et les températures de votre thermostat.",
    },
  },
};
