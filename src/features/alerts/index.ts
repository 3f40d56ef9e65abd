export { ForegroundNotifications } from "./ForegroundNotifications";
export { assistanceKind } from "./kinds/assistanceKind";
export { doorCallKind } from "./kinds/doorCallKind";
export { gateFaultKind } from "./kinds/gateFaultKind";
export { processBackgroundNotification } from "./processBackgroundNotification";
export { fillPushKinds, type PushKindHandler, setPushNotificationCategories } from "./pushKinds";
export { initPushNotifications, initRootNotifications } from "./pushMessages";
export { showLocalNotification } from "./showLocalNotification";
