import { Api } from "@/cloud/Api";
import { lookAfter } from "@/cloud/aims/pursueAim";
import { type ServiceResult, succeeded } from "@/cloud/results";
import { watchSignOut } from "@/cloud/session/signOuts";
import type { RecordId } from "@/records/types";
import { tellFailure } from "@/shell/tellFailure";
import { objectDelete } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { heatersOf } from "../heat/drivers";
import { release } from "../heat/release";
import { leftPlans } from "../tasks/leftPlans";

export type Deletion = (id: RecordId) => Promise<ServiceResult>;

/** Deletes a device with all that it has set going, and all that is planned for it. Answers whether it is gone. */
export async function deleteDevice(id: RecordId, remove: Deletion = Api.deleteObject): Promise<boolean> {
  const record = getObjectById(appState(), id);
  const hasSignedOut = watchSignOut();
  // An answer may get lost, and the app be closed in between.
  lookAfter(leftPlans, id);
  appStore().dispatch(objectDelete(id));
  // An answer can get lost after the deed, and another phone have been quicker.
  const isGone = async () => succeeded(await remove(id)) || (await Api.unlessDeleted(id)) === undefined;
  if (await release(record ? heatersOf(record) : [], isGone)) return true;
  if (hasSignedOut()) return false;
  tellFailure();
  // The cloud still has the device: what it says brings the card back.
  await Api.getObjects();
  return false;
}
