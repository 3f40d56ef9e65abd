export { DoorKeeperCall } from "./DoorKeeperCall";
