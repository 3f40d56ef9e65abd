/*
 * Holds the questions as translation keys, in the order of their pages; `question` also serves as
 * the React key there, so it must be unique.
 */
import type { QuestionData } from "@/ui";

export const motorParameterQuestions: QuestionData[] = [
  {
    question: "AUTO_QUESTION",
    illustration: "auto",
    answers: [
      { label: "AUTO_ANSWER_1", value: "resp_1", description: "AUTO_ANSWER_1_DESCRIPTION" },
      { label: "AUTO_ANSWER_2", value: "resp_2", description: "AUTO_ANSWER_2_DESCRIPTION" },
    ],
  },
];
