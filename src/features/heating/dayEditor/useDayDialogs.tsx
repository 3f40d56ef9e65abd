import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import type { HeatingRange } from "@/capabilities/scheduling";
import { findEntry } from "@/config/findEntry";
import { getModeIcon, heaterFamilyPrograms } from "@/config/products";
import { weekdayNames } from "@/i18n/weekdays";
import { useGlobalModal } from "@/ui/modal/GlobalModalContext";
import { capitalise } from "../capitalise";
import { AddRangeDialog, PopUpList, TimeDialog } from "./dialogs";

type Change = (range: HeatingRange) => void;

/** The questions that the day editor asks, each answered through the function that it is given. */
export function useDayDialogs(type: string) {
  const { t, i18n } = useTranslation();
  const modal = useGlobalModal();
  const modes = Object.values(findEntry(heaterFamilyPrograms, type)?.programs ?? {});
  const days = weekdayNames(i18n.language);

  const show = (dialog: ReactNode) => {
    modal.setContent(dialog, { type: "centered" });
    modal.open();
  };

  const askTime = (range: HeatingRange, isEnd: boolean, change: Change, leave = modal.close) => {
    const choose = (time: string) => {
      leave();
      change(isEnd ? { ...range, end: time } : { ...range, start: time });
    };
    show(
      <TimeDialog
        title={capitalise(t(isEnd ? "scenarios:SCHEDULE_END" : "scenarios:SCHEDULE_START"))}
        time={isEnd ? range.end : range.start}
        onChoose={choose}
        onCancel={leave}
      />,
    );
  };

  const askMode = (range: HeatingRange, change: Change, leave = modal.close) =>
    show(
      <PopUpList
        title={t("scenarios:HEATER_PROGRAM_SELECT_THE_MODE")}
        datas={modes.map(({ mode, label }) => ({ label: t(label), icon: getModeIcon(type, mode) }))}
        selectedIndex={modes.findIndex(({ mode }) => mode === range.mode)}
        callback={(index) => {
          leave();
          change({ ...range, mode: modes[index]?.mode ?? range.mode });
        }}
        onCancel={leave}
      />,
    );

  const askDay = (day: number, choose: (day: number) => void) =>
    show(
      <PopUpList
        title={t("scenarios:HEATER_PROGRAM_SELECT_THE_DAY")}
        datas={days.map((label) => ({ label }))}
        selectedIndex={day}
        callback={(index) => {
          modal.close();
          choose(index);
        }}
        onCancel={modal.close}
      />,
    );

  /** Asks for a whole range; its own questions lead back to it. */
  const askRange = (range: HeatingRange, add: Change) => {
    const again = (changed: HeatingRange) => askRange(changed, add);
    const goBack = () => again(range);
    show(
      <AddRangeDialog
        range={range}
        type={type}
        onTime={(isEnd) => askTime(range, isEnd, again, goBack)}
        onMode={() => askMode(range, again, goBack)}
        onAdd={() => {
          modal.close();
          add(range);
        }}
        onCancel={modal.close}
      />,
    );
  };

  return { days, askTime, askMode, askDay, askRange };
}
