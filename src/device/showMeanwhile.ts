import type { RecordId } from "@/records/types";
import { updateRuntimeDatas } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectRuntimeDatas } from "@/store/selectors";

/** Shows a change while it is being saved: on a slow server users would else edit what was there before. */
export async function showMeanwhile(id: RecordId, key: string, value: unknown, saving: Promise<boolean>) {
  const { dispatch } = appStore();
  dispatch(updateRuntimeDatas(id, key, value));
  const isTaken = await saving;
  const isLatest = getObjectRuntimeDatas(appState(), id)?.[key] === value;
  if (isLatest) dispatch(updateRuntimeDatas(id, key, undefined));
  return isTaken;
}
