import type { NotificationPA } from "./payload";
import { pushKindOf } from "./pushKinds";

/** Goes where a notification leads that was pressed while the app was not open. */
export function processBackgroundNotification(notification: NotificationPA) {
  pushKindOf(notification.categoryId)?.execute?.(notification);
}
