export { VdpArchiveHomeScreen } from "./captures/VdpArchiveHomeScreen";
export { DoorKeeperCall } from "./DoorKeeperCall";
export { VdpArchivePlayerScreen } from "./player/VdpArchivePlayerScreen";
export { DoorKeeperSettingsScreen } from "./setup/DoorKeeperSettingsScreen";
export { AddDoorKeeperStack } from "./wizard/AddDoorKeeperStack";
