import type { Translated } from "../../types";
import type { motorQuestionTexts_en } from "./en";

export const motorQuestionTexts_es: Translated<typeof motorQuestionTexts_en> = {
  WEIGHT_QUESTION: "¿Cuánto pesa tu portón?",
  WEIGHT_ANSWER_1: "Menos de XXX kg",
  WEIGHT_ANSWER_1_DESCRIPTION: "Ej.: portón macizo de plástico",
  WEIGHT_ANSWER_2: "Entre XXX kg y XXX kg",
  WEIGHT_ANSWER_2_DESCRIPTION: "Ej.: portón calado de metal o madera",
  WEIGHT_ANSWER_3: "Más de XXX kg",
  WEIGHT_ANSWER_3_DESCRIPTION: "Ej.: portón macizo de metal",
  WEIGHT_ANSWER_4: "No lo sé",
  TYPE_QUESTION: "Tu portón es …",
  TYPE_ANSWER_1: "Calado",
  TYPE_ANSWER_2: "Macizo",
  TYPE_ANSWER_3: "No lo sé",
  WIND_QUESTION: "¿Vives en una zona ventosa?",
  WIND_ANSWER_1: "Sí",
  WIND_ANSWER_2: "No",
  WIND_ANSWER_3: "No lo sé",
  AUTO_QUESTION: "¿Quieres que tu portón se cierre automáticamente?",
  AUTO_ANSWER_1: "Sí",
  AUTO_ANSWER_1_DESCRIPTION: "Mi portón se cerrará automáticamente a los 30 segundos",
  AUTO_ANSWER_2: "No",
  AUTO_ANSWER_2_DESCRIPTION: "Prefiero volver a pulsar para cerrarlo",
};
