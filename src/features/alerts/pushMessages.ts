import { Api } from "@/cloud/Api";
import { appStore } from "@/cloud/injectedStore";
import { getFCMToken } from "@/cloud/pushToken";
import { LOG } from "@/logger";
import { notifications } from "@/platform/notifications";
import type { NotificationEvent } from "@/platform/notifications/types";
import { permissions } from "@/platform/permissions";
import { phoneOS } from "@/platform/phoneOS";
import { push } from "@/platform/push";
import type { PushMessage } from "@/platform/push/types";
import { addNotificationPush, deleteVdpNotification } from "@/store/actions";
import { createNotificationPA } from "./payload";
import { pushKindOf } from "./pushKinds";
import { showLocalNotification } from "./showLocalNotification";

function receiveInForeground(message: PushMessage) {
  const payload = createNotificationPA(message);
  const kind = pushKindOf(payload.channelId);
  const shown = kind?.filter ? kind.filter(payload) : payload;
  if (shown) appStore().dispatch(addNotificationPush(shown));
}

/** The phone itself shows messages without data, and on iOS all of them. */
const isForUs = ({ data = {} }: PushMessage) => phoneOS() === "android" && Object.keys(data).length > 0;

/** The message may have started the app: what it tells is shown only to a user who is signed in. */
async function receiveWithoutScreen(message: PushMessage) {
  if (!isForUs(message)) return;
  try {
    await Api.checkUserIsGranted();
  } catch {
    return;
  }
  await showLocalNotification(createNotificationPA(message));
}

async function receiveInBackground(message: PushMessage) {
  // Brings the event channel back meanwhile.
  Api.checkUserIsGranted().catch((error) => LOG.debug("No session for a push message", error));
  if (isForUs(message)) await showLocalNotification(createNotificationPA(message));
}

async function handleBackgroundEvent({ type, notification, actionId }: NotificationEvent) {
  if (type === "dismissed") appStore().dispatch(deleteVdpNotification());
  if (type !== "action" || actionId === undefined) return;
  if (notification.id) await notifications.cancel(notification.id);
  pushKindOf(notification.channelId ?? notification.categoryId)?.onPressed?.(actionId, notification);
}

/** Once while the app is loaded, after the store was handed over and before the first component. */
export function myRootNotifeeInit() {
  push.setBackgroundHandler(receiveWithoutScreen);
  notifications.setBackgroundEventHandler(handleBackgroundEvent);
}

/** Once the app is shown: asks the user's permission, then takes messages. */
export async function initPushNotifications(): Promise<void> {
  if (!(await push.requestPermission())) return;
  // Newer phones ask for this one by itself; cards inside the app work without it.
  permissions
    .request("notifications")
    .then((answer) => LOG.debug("Permission to show notifications:", answer))
    .catch((error) => LOG.error("Permission to show notifications", error));
  await getFCMToken();
  push.onMessage(receiveInForeground);
  push.setBackgroundHandler(receiveInBackground);
}
