import type { RecordId } from "@/records/types";
import { updateRuntimeDatas } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectRuntimeDatas } from "@/store/selectors";
import type { RuntimeDatas } from "@/store/state";
import type { Day } from "./week/dayRanges";

type Saved = RuntimeDatas | undefined;

const dayKey = (dayIndex: number) => `savedDay ${dayIndex}`;
const setpointKey = (mode: string) => `savedSetpoint ${mode}`;

export const dayBeingSaved = (saved: Saved, dayIndex: number) => saved?.[dayKey(dayIndex)] as Day | undefined;
export const setpointBeingSaved = (saved: Saved, mode: string) =>
  saved?.[setpointKey(mode)] as string | number | undefined;

/** Shows a change while it is being saved: on a slow server users would else edit what was there before. */
async function showMeanwhile(id: RecordId, key: string, value: unknown, saving: Promise<boolean>) {
  const { dispatch } = appStore();
  dispatch(updateRuntimeDatas(id, key, value));
  const isTaken = await saving;
  const isLatest = getObjectRuntimeDatas(appState(), id)?.[key] === value;
  if (isLatest) dispatch(updateRuntimeDatas(id, key, undefined));
  return isTaken;
}

export const showDayMeanwhile = (id: RecordId, dayIndex: number, day: Day, saving: Promise<boolean>) =>
  showMeanwhile(id, dayKey(dayIndex), day, saving);

export const showSetpointMeanwhile = (
  id: RecordId,
  mode: string,
  setpoint: string | number,
  saving: Promise<boolean>,
) => showMeanwhile(id, setpointKey(mode), setpoint, saving);
