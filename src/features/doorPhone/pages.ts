export { VdpArchiveHomeScreen } from "./captures/VdpArchiveHomeScreen";
export { DoorKeeperCall } from "./DoorKeeperCall";
export { DoorPhoneFullscreenCall } from "./DoorPhoneFullscreenCall";
export { VdpArchivePlayerScreen } from "./player/VdpArchivePlayerScreen";
export { DoorKeeperSettingsScreen } from "./setup/DoorKeeperSettingsScreen";
export { AddDoorKeeperStack } from "./wizard/AddDoorKeeperStack";
