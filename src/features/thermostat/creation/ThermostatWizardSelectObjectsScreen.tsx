/*
 * Gathers a probe, the heaters and the answer about a schedule on up to three pages, each with a
 * state of its own. Probe and heaters are passed on as ids in passDatas, while the programme only
 * decides which step comes next. A page counts as answered by the same condition that enables its
 * button, and unanswered pages hold back those after them.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import type { RecordId } from "@/records/types";
import { useStep } from "@/shell/navigation/useStep";
import { appState } from "@/store/appStore";
import { getObjectsByTypeName } from "@/store/selectors";
import { Answers, P, Pager, usePages, WizardPage } from "@/ui";
import { LargeButtonAnswer } from "./LargeButtonAnswer";
import { QuestionPage } from "./QuestionPage";

/**
 * Type names in one text, separated by commas, as they are handed to getObjectsByTypeName.
 */
const PROBES = "KavelaProbe,Sonde";
export const HEATERS = "KavelaHeater,KavelaPlugIn,KavelaBoiler,EzspBoiler,EzspWirePilot";

/**
 * Stands for "no thanks". It is the value of an answer, not an index, so it must differ from the
 * values of all programmes.
 */
const NO_PROGRAMME = -1;
/** Placeholders for stored schedules. Choosing one only skips the questions for the hours. */
const programmes = [
  { label: "Chauffage chambre", value: 20000001 },
  { label: "Chauffage Salon", value: 20000001 },
];

/** The devices are read only once: answers are chosen by their index, which mustn't shift. */
function useDevices(types: string, unnamed: string) {
  // React calls this function for the first render only. Records without an id are dropped, and an
  // empty name is replaced just like a missing one.
  const [devices] = useState(() =>
    getObjectsByTypeName(appState(), types, true).flatMap(({ id, name }) =>
      id === undefined ? [] : { label: name || unnamed, value: id },
    ),
  );
  return devices;
}

/** Asks which probe tells the temperature, which heaters follow it, and whether there is a schedule already. */
export function ThermostatWizardSelectObjectsScreen() {
  const { t } = useTranslation("thermostat");
  const { navigation } = useStep();
  const probes = useDevices(PROBES, "unknown probe");
  const heaters = useDevices(HEATERS, "unknown heater");
  // Matches the preselected index 0 of the first page. Without probes it is undefined, so the
  // first question stays unanswered and the wizard can't go on.
  const [probe, setProbe] = useState(probes[0]?.value);
  const [chosen, setChosen] = useState<RecordId[]>([]);
  const [programme, setProgramme] = useState(NO_PROGRAMME);

  // With -1 the questions for the hours follow. With a programme the last step comes at once and
  // passDatas holds no ranges, so the thermostat gets an empty list of time slots.
  const goOn = () => {
    const next = programme === NO_PROGRAMME ? "thermostatWizardSchedule" : "thermostatWizardEnding";
    navigation.navigate(next, { passDatas: { probe, heaters: chosen } });
  };
  // The indices given to goNextFrom below must follow the order of the pages, and the count must
  // be that of all pages, not just the reachable ones.
  const { pagerProps, goNextFrom, goBack } = usePages(3, { goOn, leave: navigation.goBack });

  const pages = [
    {
      isAnswered: probe !== undefined,
      page: (
        <QuestionPage title="TITLE_SELECT_PROBE" isAnswered={probe !== undefined} goNext={goNextFrom(0)}>
          {probes.length === 0 && <P>{t("THERMOSTAT_NO_PROBE")}</P>}
          <Answers
            datas={{ answers: probes }}
            initialIndex={0}
            answerRenderer={LargeButtonAnswer}
            onAnswerSelect={setProbe}
          />
        </QuestionPage>
      ),
    },
    {
      isAnswered: chosen.length > 0,
      page: (
        <QuestionPage
          title="TITLE_SELECT_HEATERS"
          body="Select Heater(s)"
          isAnswered={chosen.length > 0}
          goNext={goNextFrom(1)}
        >
          {heaters.length === 0 && <P>{t("THERMOSTAT_NO_HEATER")}</P>}
          <Answers
            multiple
            datas={{ answers: heaters }}
            answerRenderer={LargeButtonAnswer}
            onAnswerSelect={(indices) => setChosen(indices.flatMap((index) => heaters[index]?.value ?? []))}
          />
        </QuestionPage>
      ),
    },
    {
      isAnswered: true,
      page: (
        <QuestionPage title="USE_EXISTING_SCHEDULE" goNext={goNextFrom(2)}>
          <Answers
            datas={{ answers: [...programmes, { label: t("NO_THANKS"), value: NO_PROGRAMME }] }}
            initialIndex={programmes.length}
            answerRenderer={LargeButtonAnswer}
            onAnswerSelect={setProgramme}
          />
        </QuestionPage>
      ),
    },
  ];
  // Leaves out the pages after the first unanswered question, so that no swipe leads past it.
  const open = pages.findIndex(({ isAnswered }) => !isAnswered);
  // With a probe but no heater, open is 1 and slice(0, 2) keeps the first two pages. Once all are
  // answered, findIndex gives -1, which would cut away every page if it weren't handled apart.
  const reachable = open < 0 ? pages : pages.slice(0, open + 1);
  return (
    <WizardPage title={t("GIVE_NAME_TITLE")} goBack={goBack}>
      <Pager {...pagerProps}>{reachable.map(({ page }) => page)}</Pager>
    </WizardPage>
  );
}
