import { Image } from "react-native";
import { LOG } from "@/logger";
import { notifications } from "@/platform/notifications";
import type { LocalNotification } from "@/platform/notifications/types";
import { setNotificationFromBackground } from "@/store/actions";
import { appStore } from "@/store/appStore";
import type { NotificationPA } from "./payload";
import { pushKindOf } from "./pushKinds";

const DEFAULT_CHANNEL = "default";

async function buildDefaultNotification({
  title,
  body,
  picture,
}: NotificationPA): Promise<LocalNotification> {
  await notifications.createChannel({ id: DEFAULT_CHANNEL, name: "Default" });
  return { channelId: DEFAULT_CHANNEL, title: title || "no title", body: body || "no body", picture };
}

const hasFetched = (picture: string) =>
  Image.prefetch(picture).then(
    () => true,
    () => false,
  );

/** The last one shown under each id. */
const latest = new Map<string, LocalNotification>();

/**
 * A picture that takes its time doesn't hold the alert back: it follows once it is there, if the phone still shows the
 * alert.
 */
async function display({ picture, ...notification }: LocalNotification): Promise<void> {
  const since = Date.now();
  const id = await notifications.display(notification);
  latest.set(id, notification);
  if (!picture || !(await hasFetched(picture))) return;
  const { timeoutAfter } = notification;
  const rest = timeoutAfter && since + timeoutAfter - Date.now();
  const isWanted = latest.get(id) === notification && (rest === undefined || rest > 0);
  if (!isWanted || !(await notifications.isShown(id))) return;
  await notifications.display({ ...notification, id, picture, timeoutAfter: rest, isQuiet: true });
}

/** Shows an alert in the phone's notifications. */
export async function showLocalNotification(payload: NotificationPA): Promise<void> {
  try {
    const kind = pushKindOf(payload.categoryId);
    if (!kind?.buildLocalNotification) {
      await display(await buildDefaultNotification(payload));
      return;
    }
    const notification = await kind.buildLocalNotification(payload);
    if (!notification) return;
    // What opens over a locked screen is read from there, and is a visitor: no other alert takes his place.
    if (notification.fullScreenComponent) {
      appStore().dispatch(setNotificationFromBackground({ ...notification }));
    }
    await display(notification);
  } catch (error) {
    LOG.error("An alert was not shown", error);
  }
}
