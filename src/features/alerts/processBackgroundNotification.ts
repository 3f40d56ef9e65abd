import { deleteBackgroundNotification } from "@/store/actions";
import { appStore } from "@/store/appStore";
import type { NotificationPA } from "./payload";
import { pushKindOf } from "./pushKinds";

/** Follows a notification that was pressed while the app wasn't open, and then forgets it. */
export function processBackgroundNotification(notification: NotificationPA) {
  const kind = pushKindOf(notification.categoryId);
  if (!kind?.execute) return;
  kind.execute(notification);
  appStore().dispatch(deleteBackgroundNotification());
}
