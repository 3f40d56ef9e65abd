type Translate = (key: string, values?: Record<string, unknown>) => string;

interface QuestionBase {
  question: string;
  /** Names the picture beside the question. */
  illustration?: string;
}

interface RegularQuestion<Value> extends QuestionBase {
  answerType?: Exclude<string, "numbers">;
  answers: ReadonlyArray<{ label: string; value: Value; description?: string }>;
}

/** A question whose answers are plain numbers, labelled by one key that takes the number as `value`. */
export interface NumbersQuestion extends QuestionBase {
  answerType: "numbers";
  keyName: readonly [string];
  answers: readonly number[];
}

/** Question data: its texts are translation keys. */
export type QuestionData<Value = unknown> = RegularQuestion<Value> | NumbersQuestion;

export interface Answer<Value = unknown> {
  label: string;
  value: Value;
  description?: string;
}

export interface Question<Value = unknown> {
  question: string;
  illustration?: string;
  answers: Answer<Value>[];
}

function isNumbersQuestion(data: QuestionData): data is NumbersQuestion {
  return data.answerType === "numbers";
}

/** Turns question data into questions to show. With `raw`, the keys themselves are the texts. */
export function translateQuestionDatas<Value = unknown>(
  translate: Translate,
  namespace: string,
  datas: ReadonlyArray<QuestionData<Value>>,
  raw = false,
): Question<Value>[] {
  const text = (key: string, values?: Record<string, unknown>) => {
    if (raw) return key;
    return values ? translate(`${namespace}:${key}`, values) : translate(`${namespace}:${key}`);
  };

  const answersOf = (data: QuestionData<Value>): Answer<Value>[] => {
    if (isNumbersQuestion(data)) {
      const key = String(data.keyName);
      return data.answers.map((value) => ({ label: text(key, { value }), value: value as Value }));
    }
    return data.answers.map(({ label, value, description }) => ({
      label: text(label),
      value,
      ...(description && { description: text(description) }),
    }));
  };

  return datas.map((data) => ({
    question: text(data.question),
    illustration: data.illustration,
    answers: answersOf(data),
  }));
}
