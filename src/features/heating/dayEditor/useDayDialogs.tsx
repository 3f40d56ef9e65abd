import { useTranslation } from "react-i18next";
import type { HeatingRange } from "@/capabilities/scheduling";
import { findEntry } from "@/config/findEntry";
import { getModeIcon, heaterFamilyPrograms } from "@/config/products";
import { weekdayNames } from "@/i18n/weekdays";
import { useDialog } from "@/ui";
import { capitalise } from "../capitalise";
import { AddRangeDialog, PopUpList, TimeDialog } from "./dialogs";

type RangePart = "start" | "end" | "mode";

/** The questions that the day editor asks. Each resolves to `undefined` if it is cancelled. */
export function useDayDialogs(type: string) {
  const { t, i18n } = useTranslation();
  const dialog = useDialog();
  const modes = Object.values(findEntry(heaterFamilyPrograms, type)?.programs ?? {});
  const days = weekdayNames(i18n.language);

  const askTime = async (range: HeatingRange, part: "start" | "end") => {
    const time = await dialog.show<string>((answer) => (
      <TimeDialog
        title={capitalise(t(part === "end" ? "scenarios:SCHEDULE_END" : "scenarios:SCHEDULE_START"))}
        time={range[part]}
        onChoose={answer}
        onCancel={answer}
      />
    ));
    return time && { ...range, [part]: time };
  };

  const askMode = async (range: HeatingRange) => {
    const index = await dialog.show<number>((answer) => (
      <PopUpList
        title={t("scenarios:HEATER_PROGRAM_SELECT_THE_MODE")}
        datas={modes.map(({ mode, label }) => ({ label: t(label), icon: getModeIcon(type, mode) }))}
        selectedIndex={modes.findIndex(({ mode }) => mode === range.mode)}
        callback={answer}
        onCancel={answer}
      />
    ));
    const chosen = index === undefined ? undefined : modes[index];
    return chosen && { ...range, mode: chosen.mode };
  };

  const askDay = (day: number) =>
    dialog.show<number>((answer) => (
      <PopUpList
        title={t("scenarios:HEATER_PROGRAM_SELECT_THE_DAY")}
        datas={days.map((label) => ({ label }))}
        selectedIndex={day}
        callback={answer}
        onCancel={answer}
      />
    ));

  const askPart = (range: HeatingRange, part: RangePart) =>
    part === "mode" ? askMode(range) : askTime(range, part);

  /** Asks for a whole range. After each question about one of its parts, this dialog opens again. */
  const askRange = async (range: HeatingRange): Promise<HeatingRange | undefined> => {
    const answered = await dialog.show<RangePart | "all">((answer) => (
      <AddRangeDialog
        range={range}
        type={type}
        onAsk={answer}
        onAdd={() => answer("all")}
        onCancel={answer}
      />
    ));
    if (!answered) return undefined;
    return answered === "all" ? range : askRange((await askPart(range, answered)) || range);
  };

  return { days, askPart, askDay, askRange };
}
