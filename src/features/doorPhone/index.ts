export { DoorKeeperCall } from "./DoorKeeperCall";
export { TypeDoorKeeper } from "./TypeDoorKeeper";
