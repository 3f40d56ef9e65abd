import type { Translated } from "../../types";
import type { motorQuestionTexts_en } from "./en";

export const motorQuestionTexts_pt: Translated<typeof motorQuestionTexts_en> = {
  WEIGHT_QUESTION: "Quanto pesa o seu portão?",
  WEIGHT_ANSWER_1: "Menos de XXX kg",
  WEIGHT_ANSWER_1_DESCRIPTION: "Ex.: portão fechado em plástico",
  WEIGHT_ANSWER_2: "Entre XXX kg e XXX kg",
  WEIGHT_ANSWER_2_DESCRIPTION: "Ex.: portão vazado em metal ou madeira",
  WEIGHT_ANSWER_3: "Mais de XXX kg",
  WEIGHT_ANSWER_3_DESCRIPTION: "Ex.: portão fechado em metal",
  WEIGHT_ANSWER_4: "Não sei",
  TYPE_QUESTION: "O seu portão é …",
  TYPE_ANSWER_1: "Vazado",
  TYPE_ANSWER_2: "Fechado",
  TYPE_ANSWER_3: "Não sei",
  WIND_QUESTION: "Vive numa região ventosa?",
  WIND_ANSWER_1: "Sim",
  WIND_ANSWER_2: "Não",
  WIND_ANSWER_3: "Não sei",
  AUTO_QUESTION: "Quer que o portão feche automaticamente?",
  AUTO_ANSWER_1: "Sim",
  AUTO_ANSWER_1_DESCRIPTION: "O meu portão fecha automaticamente após 30 segundos",
  AUTO_ANSWER_2: "Não",
  AUTO_ANSWER_2_DESCRIPTION: "Prefiro premir de novo para o fechar",
};
