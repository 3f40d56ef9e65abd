import { deleteBackgroundNotification } from "@/store/actions";
import { appStore } from "@/store/appStore";
import type { NotificationPA } from "./payload";
import { pushKindOf } from "./pushKinds";

/** Opens the subject of a notification that was pressed while the app wasn't open. Then forgets the notification. */
export function processBackgroundNotification(notification: NotificationPA) {
  const kind = pushKindOf(notification.categoryId);
  if (!kind?.execute) return;
  kind.execute(notification);
  appStore().dispatch(deleteBackgroundNotification());
}
