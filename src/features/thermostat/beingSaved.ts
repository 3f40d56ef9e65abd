import { showMeanwhile } from "@/device/showMeanwhile";
import type { RecordId } from "@/records/types";
import type { RuntimeDatas } from "@/store/state";
import type { Day } from "./week/dayRanges";

type Saved = RuntimeDatas | undefined;

const dayKey = (dayIndex: number) => `savedDay ${dayIndex}`;
const setpointKey = (mode: string) => `savedSetpoint ${mode}`;

export const dayBeingSaved = (saved: Saved, dayIndex: number) => saved?.[dayKey(dayIndex)] as Day | undefined;
export const setpointBeingSaved = (saved: Saved, mode: string) =>
  saved?.[setpointKey(mode)] as string | number | undefined;

export const showDayMeanwhile = (id: RecordId, dayIndex: number, day: Day, saving: Promise<boolean>) =>
  showMeanwhile(id, dayKey(dayIndex), day, saving);

export const showSetpointMeanwhile = (
  id: RecordId,
  mode: string,
  setpoint: string | number,
  saving: Promise<boolean>,
) => showMeanwhile(id, setpointKey(mode), setpoint, saving);
