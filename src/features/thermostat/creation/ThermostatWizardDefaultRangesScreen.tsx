/*
 * Asks two questions on two pages that share one state, so each answer must keep the other one.
 * After the second page, the chosen modes fill the gaps in the hours from the earlier steps, and
 * the completed data goes on to the last step.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useStep } from "@/shell/navigation/useStep";
import { colors } from "@/theme";
import { Answers, Pager, usePages, WizardPage } from "@/ui";
import { ThermostatIcon } from "../ThermostatIcon";
import { LargeButtonAnswer } from "./LargeButtonAnswer";
import { withDefaultModes } from "./newThermostat";
import { QuestionPage } from "./QuestionPage";

/**
 * The starting modes must be in this list, since the preselected answer is found by its position:
 * NIGHT gives index 1.
 */
const modes = ["ECO", "NIGHT", "FROST_FREE"];

/** Asks for the modes by day and by night, outside the hours that the user has entered. */
export function ThermostatWizardDefaultRangesScreen() {
  const { t } = useTranslation("thermostat");
  const { navigation, params } = useStep<"thermostatWizardScheduleDefault">();
  const [defaults, setDefaults] = useState({ day: "ECO", night: "NIGHT" });

  // The params keep the hours as the user entered them, so whoever comes back and picks other
  // modes doesn't fill an already filled day.
  const goOn = () =>
    navigation.navigate("thermostatWizardEnding", {
      passDatas: withDefaultModes(params.passDatas ?? {}, defaults),
    });
  const { pagerProps, goNextFrom, goBack } = usePages(2, { goOn, leave: navigation.goBack });

  // The modes' own colours can't be seen on the ground of the chosen one.
  const answersFor = (chosen: string) =>
    modes.map((mode) => ({
      label: t(`statuses:${mode.toLowerCase()}`),
      value: mode,
      icon: <ThermostatIcon status={mode} color={mode === chosen ? colors.white : undefined} />,
    }));
  // Called as a plain function. As a component defined in here, it would be a new type at each
  // render, and React would mount its page afresh after every answer.
  const question = (index: number, title: string, time: "day" | "night") => (
    <QuestionPage title={title} goNext={goNextFrom(index)}>
      <Answers
        datas={{ answers: answersFor(defaults[time]) }}
        initialIndex={modes.indexOf(defaults[time])}
        answerRenderer={LargeButtonAnswer}
        onAnswerSelect={(mode) => setDefaults({ ...defaults, [time]: mode })}
      />
    </QuestionPage>
  );
  return (
    <WizardPage title={t("GIVE_NAME_TITLE")} goBack={goBack}>
      <Pager {...pagerProps}>
        {question(0, "TITLE_WHEN_ABSENT", "day")}
        {question(1, "TITLE_SELECT_NIGHT_DEFAULT", "night")}
      </Pager>
    </WizardPage>
  );
}
