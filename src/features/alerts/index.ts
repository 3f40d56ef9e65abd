export { ForegroundNotifications } from "./ForegroundNotifications";
export { FullscreenNotification } from "./FullscreenNotification";
export { createNotificationPA, type NotificationPA } from "./payload";
export { setPushNotificationCategories } from "./pushKinds";
export { getInitialNotificationSync, initPushNotifications, myRootNotifeeInit } from "./pushMessages";
export { getFCMToken, injectStoreInMyPushNotification } from "./pushToken";
