export { FullscreenNotification } from "./fullscreen/FullscreenNotification";
export { NotificationsScreen } from "./NotificationsScreen";
