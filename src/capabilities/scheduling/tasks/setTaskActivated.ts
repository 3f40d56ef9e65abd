import { appStore } from "@/cloud/injectedStore";
import type { AnyId, RecordId } from "@/records/types";
import { setTaskDeactivatedFlag } from "@/store/actions";

/**
 * Switches a device's task on or off. It shows at once; of quick changes the last one counts, and what the server
 * refuses is taken back. Answers whether the server took it.
 */
export async function setTaskActivated(itemId: AnyId, taskObjectId: RecordId, active: boolean) {
  const change = setTaskDeactivatedFlag(itemId, [taskObjectId], !active);
  // The middleware that writes the flags answers in place of the action.
  return Boolean(await appStore().dispatch(change));
}
