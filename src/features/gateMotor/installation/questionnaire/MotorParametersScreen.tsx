/*
 * Shows the questions of motorParameterQuestions, one to a page, in a pager that can't be swiped:
 * an answer turns to the next page, and goBack to the one before. QuestionScreen adds its own
 * index to the answer, and the screen works out the next page from that index. The last answer
 * opens MotorGiveName and puts the pager back to its start.
 */
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { findEntry } from "@/config/findEntry";
import type { IllustrationName } from "@/icons";
import { useStep } from "@/shell/navigation/useStep";
import { Answers, GuidePage, Pager, type PagerHandle, translateQuestionDatas, WizardPage } from "@/ui";
import { motorParameterQuestions } from "./motorParameterQuestions";

/**
 * Keyed by the `illustration` of a question; the names match the icons except for "auto", which
 * shows the car.
 */
const illustrations: Record<string, IllustrationName> = {
  gauge: "gauge",
  house: "house",
  windy: "windy",
  auto: "car",
};

/** How long the next step takes, in ms, to cover this page, which then returns to its first question unseen. */
const AFTER_LEAVING = 100;

interface QuestionScreenProps {
  questionIndex: number;
  onSelection: (selection: { questionIndex: number; response: unknown }) => void;
}

function QuestionScreen({ questionIndex, onSelection }: QuestionScreenProps) {
  const { t } = useTranslation();
  const question = translateQuestionDatas(t, "motor", motorParameterQuestions)[questionIndex];
  return (
    <GuidePage picture={findEntry(illustrations, question?.illustration)} title={question?.question}>
      <Answers datas={question} onAnswerSelect={(response) => onSelection({ questionIndex, response })} />
    </GuidePage>
  );
}

/** Questions about the gate. No step of the installation leads here for now. */
export function MotorParametersScreen() {
  const { t } = useTranslation("motor");
  const { navigation } = useStep();
  const pager = useRef<PagerHandle>(null);
  const [page, setPage] = useState(0);

  const onQuestionAnswered = ({ questionIndex }: { questionIndex: number }) => {
    // With a single question, length - 1 is 0, so the answer to question 0 already leads on to
    // MotorGiveName.
    if (questionIndex < motorParameterQuestions.length - 1) {
      pager.current?.setPage(questionIndex + 1);
      return;
    }
    navigation.navigate("MotorGiveName");
    // If the screen has been unmounted when the timer fires, the ref is null and nothing happens.
    setTimeout(() => pager.current?.setPageWithoutAnimation(0), AFTER_LEAVING);
  };
  // `page` follows the pager's own reports, so this steps back from the page last selected, and
  // leaves the screen from the first one.
  const goBack = () => (page > 0 ? pager.current?.setPage(page - 1) : navigation.goBack());
  return (
    <WizardPage title={t("PARAMETERS")} goBack={goBack}>
      <Pager ref={pager} scrollEnabled={false} onPageSelected={setPage}>
        {motorParameterQuestions.map(({ question }, index) => (
          <QuestionScreen key={question} questionIndex={index} onSelection={onQuestionAnswered} />
        ))}
      </Pager>
    </WizardPage>
  );
}
