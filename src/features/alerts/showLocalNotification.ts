import { LOG } from "@/logger";
import type { LocalNotification } from "@/platform/notifications/types";
import type { NotificationPA } from "./payload";
import { pushKindOf } from "./pushKinds";
import { showInTray } from "./tray";

const channel = { id: "default", name: "Default" };

const buildDefaultNotification = ({ title, body, picture }: NotificationPA): LocalNotification => ({
  channel,
  title: title || "no title",
  body: body || "no body",
  picture,
});

/** Shows an alert in the phone's notifications. */
export async function showLocalNotification(payload: NotificationPA): Promise<void> {
  try {
    const kind = pushKindOf(payload.categoryId);
    if (!kind?.buildLocalNotification) {
      await showInTray(buildDefaultNotification(payload));
      return;
    }
    const notification = await kind.buildLocalNotification(payload);
    if (notification && !kind.isPast?.(payload)) await showInTray(notification);
  } catch (error) {
    LOG.error("An alert was not shown", error);
  }
}
