import type { RecordId } from "@/records/types";
import { updateRuntimeDatas } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectRuntimeDatas } from "@/store/selectors";
import type { RuntimeDatas } from "@/store/state";

/** The parts of a device that are saved one by one. */
type Part = `savedDay ${number}` | `setpoint_${string}`;

/**
 * Shows a change while it is being saved: on a slow network users would otherwise edit the old value. Resolves to
 * whether it was saved, or a later change has taken its place.
 */
export async function showMeanwhile(id: RecordId, part: Part, value: unknown, saving: Promise<boolean>) {
  const { dispatch } = appStore();
  dispatch(updateRuntimeDatas(id, part, value));
  const isTaken = await saving;
  const isLatest = getObjectRuntimeDatas(appState(), id)?.[part] === value;
  if (isLatest) dispatch(updateRuntimeDatas(id, part, undefined));
  return isTaken || !isLatest;
}

/** The value that is being saved, or otherwise the stored one. */
export const shownMeanwhile = <T>(saved: RuntimeDatas | undefined, part: Part, stored: T): T =>
  (saved?.[part] as T | undefined) ?? stored;
