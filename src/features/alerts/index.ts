export { ForegroundNotifications } from "./ForegroundNotifications";
export { FullscreenNotification } from "./FullscreenNotification";
export { NotificationsScreen } from "./NotificationHistoryScreen";
export { createNotificationPA, type NotificationPA } from "./payload";
export { processBackgroundNotification } from "./processBackgroundNotification";
export { fillPushKinds, type PushKindHandler, setPushNotificationCategories } from "./pushKinds";
export { initPushNotifications, myRootNotifeeInit } from "./pushMessages";
