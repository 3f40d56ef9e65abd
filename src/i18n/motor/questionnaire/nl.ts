import type { Translated } from "../../types";
import type { motorQuestionTexts_en } from "./en";

export const motorQuestionTexts_nl: Translated<typeof motorQuestionTexts_en> = {
  WEIGHT_QUESTION: "Hoe zwaar is je poort?",
  WEIGHT_ANSWER_1: "Minder dan XXX kg",
  WEIGHT_ANSWER_1_DESCRIPTION: "Bijv. dichte kunststof poort",
  WEIGHT_ANSWER_2: "Tussen XXX kg en XXX kg",
  WEIGHT_ANSWER_2_DESCRIPTION: "Bijv. open poort van metaal of hout",
  WEIGHT_ANSWER_3: "Meer dan XXX kg",
  WEIGHT_ANSWER_3_DESCRIPTION: "Bijv. dichte metalen poort",
  WEIGHT_ANSWER_4: "Dat weet ik niet",
  TYPE_QUESTION: "Je poort is …",
  TYPE_ANSWER_1: "Open",
  TYPE_ANSWER_2: "Dicht",
  TYPE_ANSWER_3: "Dat weet ik niet",
  WIND_QUESTION: "Woon je in een winderige streek?",
  WIND_ANSWER_1: "Ja",
  WIND_ANSWER_2: "Nee",
  WIND_ANSWER_3: "Dat weet ik niet",
  AUTO_QUESTION: "Wil je dat je poort automatisch sluit?",
  AUTO_ANSWER_1: "Ja",
  AUTO_ANSWER_1_DESCRIPTION: "Mijn poort sluit automatisch na 30 seconden",
  AUTO_ANSWER_2: "Nee",
  AUTO_ANSWER_2_DESCRIPTION: "Ik druk liever nog eens om te sluiten",
};
