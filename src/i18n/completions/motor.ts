import type { Registration } from "../types";

/** Texts that gate-motor screens and notifications ask for and that the namespace's own tables lack. */
export const motorCompletions: Registration = {
  namespace: "motor",
  texts: {
    en: {
      "DEV SKIP AUTOLEARNING": "DEV SKIP AUTOLEARNING",
      CREATE_FAILED_BODY:
        "Your motor could not be registered. Check that your phone is online and near the gate, then try again.",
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
      CREATE_FAILED_BODY:
        "Votre motorisation n’a pas pu être enregistrée. Vérifiez que votre téléphone est connecté à Internet et proche du portail, puis réessayez.",
      ON_Y_VA: "C’est parti ! L’auto-apprentissage va commencer.",
      NOTIFICATION_ACCEPT_BUTTON: "Ouvrir",
      CALL_DECLINE: "Ignorer",
    },
    it: {
      CREATE_FAILED_BODY:
        "Non è stato possibile registrare la motorizzazione. Verifica che il telefono sia connesso a Internet e vicino al cancello, poi riprova.",
      ON_Y_VA: "Si parte! L’autoapprendimento sta per iniziare.",
      NOTIFICATION_ACCEPT_BUTTON: "Apri",
      CALL_DECLINE: "Ignora",
    },
    de: {
      CREATE_FAILED_BODY:
        "Ihr Antrieb konnte nicht registriert werden. Prüfen Sie, ob Ihr Telefon online und in der Nähe des Tors ist, und versuchen Sie es erneut.",
      ON_Y_VA: "Los geht’s! Das Selbstlernen beginnt gleich.",
      NOTIFICATION_ACCEPT_BUTTON: "Öffnen",
      CALL_DECLINE: "Ignorieren",
    },
    es: {
      CREATE_FAILED_BODY:
        "No se ha podido registrar la motorización. Comprueba que el teléfono tenga conexión y esté cerca de la puerta, y vuelve a intentarlo.",
    },
    nl: {
      CREATE_FAILED_BODY:
        "Uw motor kon niet worden geregistreerd. Controleer of uw telefoon online is en dicht bij de poort, en probeer het opnieuw.",
    },
    pt: {
      CREATE_FAILED_BODY:
        "Não foi possível registar a motorização. Verifique se o telemóvel está ligado à Internet e perto do portão e tente novamente.",
    },
  },
};
