import { translateQuestionDatas } from "./translateQuestionDatas";

const translate = (key: string, values?: object) => (values ? `${key} ${JSON.stringify(values)}` : key);

test("keys are translated in the caller's namespace, and numbers become labels", () => {
  const questions = translateQuestionDatas<unknown>(translate, "motor", [
    {
      question: "AUTO",
      illustration: "auto",
      answers: [
        { label: "YES", value: "resp_1", description: "WHY" },
        { label: "NO", value: "resp_2" },
      ],
    },
    { question: "DELAY", answerType: "numbers", keyName: ["SECONDE"], answers: [0, 10] },
  ]);
  expect(questions).toEqual([
    {
      question: "motor:AUTO",
      illustration: "auto",
      answers: [
        { label: "motor:YES", value: "resp_1", description: "motor:WHY" },
        { label: "motor:NO", value: "resp_2" },
      ],
    },
    {
      question: "motor:DELAY",
      illustration: undefined,
      answers: [
        { label: 'motor:SECONDE {"value":0}', value: 0 },
        { label: 'motor:SECONDE {"value":10}', value: 10 },
      ],
    },
  ]);
});
