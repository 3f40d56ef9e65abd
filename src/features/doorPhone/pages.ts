export { VdpArchiveHomeScreen } from "./captures/VdpArchiveHomeScreen";
export { DoorKeeperCall } from "./DoorKeeperCall";
export { VdpArchivePlayerScreen } from "./player/VdpArchivePlayerScreen";
