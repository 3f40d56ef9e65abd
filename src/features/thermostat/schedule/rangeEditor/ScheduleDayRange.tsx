import { useState } from "react";
import { useTranslation } from "react-i18next";
import { followSave } from "@/shell/followSave";
import type { RouteOf } from "@/shell/navigation/routes";
import { ScreenContainer } from "@/ui";
import { saveDay } from "../../saveThermostat";
import { useWeek } from "../useWeek";
import { RangeEditor } from "./RangeEditor";

/** One range of a thermostat's day. */
export function ScheduleDayRange({ route: { params } }: { route: RouteOf<"ThermostatScheduleRange"> }) {
  const { itemId, dayIndex, rangeIndex } = params;
  const { t } = useTranslation();
  const day = useWeek(itemId)?.[dayIndex] ?? [];
  /** The range as it was when the editor was opened: a save may put another one in its place. */
  const [range] = useState(day[rangeIndex]);
  return (
    <ScreenContainer lightStyle headerTitle={t("thermostat:HEADER_TITLE_HELP")}>
      {range && (
        <RangeEditor
          range={range}
          save={(change) => followSave(itemId, saveDay(itemId, dayIndex, change(day)))}
        />
      )}
    </ScreenContainer>
  );
}
