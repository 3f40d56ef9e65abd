import type { Registration } from "../types";

/** Texts that gate-motor screens and notifications ask for and that the namespace's own tables lack. */
export const motorCompletions: Registration = {
  namespace: "motor",
  texts: {
    en: {
      ON_Y_VA: "Let's go! Self-learning is about to start.",
      NOTIFICATION_ACCEPT_BUTTON: "Open",
      CALL_DECLINE: "Dismiss",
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
