import { pushKindOf } from "./pushKinds";

/** Goes where a notification leads that was pressed while the app was not open. */
export function processBackgroundNotification(notification: Record<string, unknown>) {
  pushKindOf(notification.categoryId as string | undefined)?.execute?.(notification);
}
