export { DoorBellFullscreenCall } from "./page/DoorBellFullscreenCall";
export { QrCodeVDPCall } from "./page/QrCodeVDPCall";
export { VDoorBellSettingsStack } from "./settings/VDoorBellSettingsStack";
export { PortalWebView } from "./subscription/PortalWebView";
export { QrDetailsContacts } from "./visitors/QrDetailsContacts";
export { QrDetailsMessages } from "./visitors/QrDetailsMessages";
export { AddQrBasicStack } from "./wizard/AddQrBasicStack";
