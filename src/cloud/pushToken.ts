import { LOG } from "@/logger";
import { push } from "@/platform/push";
import { setNotificationPushToken } from "@/store/actions";
import { appStore } from "@/store/appStore";

/** The phone's push token, or nothing when the push service refuses. */
export async function getFCMToken(): Promise<string | undefined> {
  let token: string | undefined;
  try {
    token = await push.getToken();
  } catch (error) {
    LOG.error("No push token", error);
  }
  appStore().dispatch(setNotificationPushToken(token));
  return token;
}
