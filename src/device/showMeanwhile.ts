import type { RecordId } from "@/records/types";
import { updateRuntimeDatas } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectRuntimeDatas } from "@/store/selectors";
import type { RuntimeDatas } from "@/store/state";

/** What of a device is saved by itself. */
type Part = `savedDay ${number}` | `setpoint_${string}`;

/**
 * Shows a change while it is being saved: on a slow server users would else edit what was there before. One that fails
 * is no failure once a later one has taken its place.
 */
export async function showMeanwhile(id: RecordId, part: Part, value: unknown, saving: Promise<boolean>) {
  const { dispatch } = appStore();
  dispatch(updateRuntimeDatas(id, part, value));
  const isTaken = await saving;
  const isLatest = getObjectRuntimeDatas(appState(), id)?.[part] === value;
  if (isLatest) dispatch(updateRuntimeDatas(id, part, undefined));
  return isTaken || !isLatest;
}

/** What is being saved of a device by its runtime data, or else what its record has. */
export const shownMeanwhile = <T>(saved: RuntimeDatas | undefined, part: Part, stored: T): T =>
  (saved?.[part] as T | undefined) ?? stored;
