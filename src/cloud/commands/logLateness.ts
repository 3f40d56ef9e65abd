import { homeLog } from "@/logger";
import type { RecordId } from "@/records/types";
import { appStore } from "@/store/appStore";
import { pause } from "@/timing";
import { USUAL_ARRIVAL } from "../arrivalTimes";
import { unlessSignedOut } from "../signOuts";

/**
 * To be called when the user hears that a device hasn't obeyed. If it does so after all, logs how much longer the app
 * should have waited: that is what `config/pace` lacks. `hasObeyed` has to say no once a newer order counts.
 */
export function logLateness(id: RecordId, hasObeyed: () => boolean) {
  // A device that was so before the order proves nothing.
  if (hasObeyed()) return;
  const toldAt = Date.now();
  const stop = appStore().subscribe(() => {
    if (!hasObeyed()) return;
    stop();
    homeLog.error(`Record ${id}: obeyed ${Date.now() - toldAt} ms too late`);
  });
  unlessSignedOut(pause(USUAL_ARRIVAL)).then(stop);
}
