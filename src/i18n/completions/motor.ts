import type { Registration } from "../types";

/** Texts that gate-motor screens and notifications ask for and that the namespace's own tables lack. */
export const motorCompletions: Registration = {
  namespace: "motor",
  texts: {
    en: {
      ON_Y_VA: "Let's go! Self-learning is about to start.",
      NOTIFICATION_ACCEPT_BUTTON: "Open",
      CALL_DECLINE: "Dismiss",
      WEIGHT_QUESTION: "How much does your gate weigh?",
      WEIGHT_ANSWER_1: "Less than XXX kg",
      WEIGHT_ANSWER_1_DESCRIPTION: "E.g. solid plastic gate",
      WEIGHT_ANSWER_2: "Between XXX kg and XXX kg",
      WEIGHT_ANSWER_2_DESCRIPTION: "E.g. openwork metal or wooden gate",
      WEIGHT_ANSWER_3: "More than XXX kg",
      WEIGHT_ANSWER_3_DESCRIPTION: "E.g. solid metal gate",
      WEIGHT_ANSWER_4: "I don't know",
      TYPE_QUESTION: "Your gate is …",
      TYPE_ANSWER_1: "Openwork",
      TYPE_ANSWER_2: "Solid",
      TYPE_ANSWER_3: "I don't know",
      WIND_QUESTION: "Do you live in a windy region?",
      WIND_ANSWER_1: "Yes",
      WIND_ANSWER_2: "No",
      WIND_ANSWER_3: "I don't know",
      AUTO_QUESTION: "Do you want your gate to close automatically?",
      AUTO_ANSWER_1: "Yes",
      AUTO_ANSWER_1_DESCRIPTION: "my gate will close automatically after 30 seconds",
      AUTO_ANSWER_2: "No",
      AUTO_ANSWER_2_DESCRIPTION: "I prefer to press again to close it",
    },
    fr: {
      ON_Y_VA: "C’est parti ! L’auto-apprentissage va commencer.",
      NOTIFICATION_ACCEPT_BUTTON: "Ouvrir",
      CALL_DECLINE: "Ignorer",
    },
    it: {
      ON_Y_VA: "Si parte! L’autoapprendimento sta per iniziare.",
      NOTIFICATION_ACCEPT_BUTTON: "Apri",
      CALL_DECLINE: "Ignora",
    },
    de: {
      ON_Y_VA: "Los geht’s! Das Selbstlernen beginnt gleich.",
      NOTIFICATION_ACCEPT_BUTTON: "Öffnen",
      CALL_DECLINE: "Ignorieren",
    },
  },
};
