import { updateObjectFlags } from "@/cloud/builders";
import { appStore } from "@/cloud/injectedStore";
import { getObjectById } from "@/cloud/lookups";
import { type ServiceResult, succeeded } from "@/cloud/results";
import type { RecordId } from "@/records/types";
import { updateFlags } from "@/store/actions";

/** Shows the change at once, and takes it back when the server refuses it. */
export async function setTaskActivated(taskObjectId: RecordId, active: boolean): Promise<ServiceResult> {
  const { dispatch } = appStore();
  const before = { deactivated: getObjectById(taskObjectId)?.flags?.deactivated ?? false };
  const flags = { deactivated: !active };
  dispatch(updateFlags(taskObjectId, flags));
  const result = await updateObjectFlags(taskObjectId, flags);
  const isStillShown = getObjectById(taskObjectId)?.flags?.deactivated === flags.deactivated;
  if (!succeeded(result) && isStillShown) dispatch(updateFlags(taskObjectId, before));
  return result;
}
