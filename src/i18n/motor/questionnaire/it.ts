import type { Translated } from "../../types";
import type { motorQuestionTexts_en } from "./en";

export const motorQuestionTexts_it: Translated<typeof motorQuestionTexts_en> = {
  WEIGHT_QUESTION: "Quanto pesa il tuo cancello?",
  WEIGHT_ANSWER_1: "Meno di XXX kg",
  WEIGHT_ANSWER_1_DESCRIPTION: "Es.: cancello pieno in plastica",
  WEIGHT_ANSWER_2: "Tra XXX kg e XXX kg",
  WEIGHT_ANSWER_2_DESCRIPTION: "Es.: cancello traforato in metallo o legno",
  WEIGHT_ANSWER_3: "Più di XXX kg",
  WEIGHT_ANSWER_3_DESCRIPTION: "Es.: cancello pieno in metallo",
  WEIGHT_ANSWER_4: "Non lo so",
  TYPE_QUESTION: "Il tuo cancello è …",
  TYPE_ANSWER_1: "Traforato",
  TYPE_ANSWER_2: "Pieno",
  TYPE_ANSWER_3: "Non lo so",
  WIND_QUESTION: "Vivi in una zona ventosa?",
  WIND_ANSWER_1: "Sì",
  WIND_ANSWER_2: "No",
  WIND_ANSWER_3: "Non lo so",
  AUTO_QUESTION: "Vuoi che il cancello si chiuda automaticamente?",
  AUTO_ANSWER_1: "Sì",
  AUTO_ANSWER_1_DESCRIPTION: "Il mio cancello si chiuderà automaticamente dopo 30 secondi",
  AUTO_ANSWER_2: "No",
  AUTO_ANSWER_2_DESCRIPTION: "Preferisco premere di nuovo per chiuderlo",
};
