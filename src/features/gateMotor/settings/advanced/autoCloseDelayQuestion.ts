import type { NumbersQuestion } from "@/ui";

/** How long a gate stays open before it closes by itself, in seconds. */
export const autoCloseDelayQuestion: { datas: readonly NumbersQuestion[] } = {
  datas: [
    {
      question: "DELAY_QUESTION",
      answerType: "numbers",
      keyName: ["SECONDE"],
      answers: [15, 30, 45, 60, 75, 90],
    },
  ],
};
