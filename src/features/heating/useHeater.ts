import { useMemo } from "react";
import {
  changeProgramme,
  copyDay,
  type HeatingRange,
  heatersInGroup,
  readProgramme,
} from "@/capabilities/scheduling";
import { showMeanwhile, shownMeanwhile } from "@/device/showMeanwhile";
import type { RecordId } from "@/records/types";
import { followSave } from "@/shell/followSave";
import { useAppSelector } from "@/store/hooks";
import { getObjectRuntimeDatas } from "@/store/selectors";
import { readWeek } from "./readWeek";
import { useProgrammeSwitch } from "./useProgrammeSwitch";

/**
 * A device's heating programme: its week, whether it runs, and how to change it. A changed day shows while it is still
 * being saved.
 */
export function useHeater(itemId: RecordId) {
  const { tasks, ...programme } = useProgrammeSwitch(itemId);
  const { typeName, uniType, parameters } = programme.objectDatas ?? {};
  const saved = useAppSelector((state) => getObjectRuntimeDatas(state, itemId));
  const scheduleDatas = useMemo(
    () =>
      readWeek(itemId, { typeName, uniType, parameters }, tasks).map((day, dayId) =>
        shownMeanwhile(saved, `savedDay ${dayId}`, day),
      ),
    [itemId, tasks, typeName, uniType, parameters, saved],
  );

  /** Replaces one day of the programme. */
  const saveDay = (type: string, dayId: number, day: HeatingRange[]): Promise<boolean> => {
    const saving = changeProgramme(
      itemId,
      type,
      (running) => Array.from({ length: 7 }, (_, at) => copyDay(at === dayId ? day : running[at])),
      () => readWeek(itemId, programme.objectDatas, tasks),
    );
    return followSave(itemId, showMeanwhile(itemId, `savedDay ${dayId}`, day, saving));
  };

  return {
    ...programme,
    scheduleDatas,
    saveDay,
    refreshWeek: () => heatersInGroup(itemId).map(readProgramme),
  };
}
