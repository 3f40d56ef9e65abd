import { shownMeanwhile } from "@/device/showMeanwhile";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectById, getObjectRuntimeDatas } from "@/store/selectors";
import { readWeek } from "../readThermostat";
import type { WeekSchedule } from "../week/timeSlots";

/** A thermostat's week, with the days that are still being saved. `undefined` once the thermostat is gone. */
export function useWeek(itemId: RecordId): WeekSchedule | undefined {
  const record = useAppSelector((state) => getObjectById(state, itemId));
  const saved = useAppSelector((state) => getObjectRuntimeDatas(state, itemId));
  return record && readWeek(record).map((day, at) => shownMeanwhile(saved, `savedDay ${at}`, day));
}
