import { deleteBackgroundNotification } from "@/store/actions";
import { appStore } from "@/store/appStore";
import type { NotificationPA } from "./payload";
import { pushKindOf } from "./pushKinds";

/** Goes where a notification leads that was pressed while the app was not open, once. */
export function processBackgroundNotification(notification: NotificationPA) {
  const kind = pushKindOf(notification.categoryId);
  if (!kind?.execute) return;
  kind.execute(notification);
  appStore().dispatch(deleteBackgroundNotification());
}
