import { useMemo } from "react";
import { changeProgramme, type HeatingWeek, readProgramme } from "@/capabilities/scheduling";
import type { RecordId } from "@/records/types";
import { tellFailure } from "@/shell/tellFailure";
import { readWeek } from "./readWeek";
import { useProgrammeSwitch } from "./useProgrammeSwitch";

/** A device's heating programme: its week, whether it runs, and what changes them. */
export function useHeater(itemId: RecordId) {
  const { applyPresentMode, tasks, ...programme } = useProgrammeSwitch(itemId);
  const { typeName, uniType, parameters } = programme.objectDatas ?? {};
  const scheduleDatas = useMemo(
    () => readWeek(itemId, { typeName, uniType, parameters }, tasks),
    [itemId, tasks, typeName, uniType, parameters],
  );

  /** Replaces the programme by what a change makes of it. The device follows at once when the server has taken it. */
  const saveWeek = async (type: string, change: (week: HeatingWeek) => HeatingWeek): Promise<boolean> => {
    const { status, week } = await changeProgramme(itemId, type, change, () =>
      readWeek(itemId, programme.objectDatas),
    );
    if (status !== "ok") tellFailure();
    else if (type !== "kavela_thermostat") applyPresentMode(week);
    return status === "ok";
  };

  return {
    ...programme,
    scheduleDatas,
    saveWeek,
    refreshWeek: () => readProgramme(itemId),
  };
}
