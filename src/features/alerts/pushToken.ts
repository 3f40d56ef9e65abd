import { LOG } from "@/logger";
import { push } from "@/platform/push";
import { setNotificationPushToken } from "@/store/actions";
import { alertsStore } from "./store";

export { injectStoreInMyPushNotification } from "./store";

/** The phone's push token, or nothing when the push service refuses. */
export async function getFCMToken(): Promise<string | undefined> {
  let token: string | undefined;
  try {
    token = await push.getToken();
  } catch (error) {
    LOG.error("No push token", error);
  }
  alertsStore().dispatch(setNotificationPushToken(token));
  return token;
}
