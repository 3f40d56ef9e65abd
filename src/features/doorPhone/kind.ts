import type { DeviceKind } from "@/device/kind";
import { TypeDoorKeeper } from "./TypeDoorKeeper";

export const doorPhone = {
  types: ["KavelaVDP"],
  card: TypeDoorKeeper,
  page: "DoorKeeperCall",
  fullscreenCall: "DoorPhoneFullscreenCall",
} as const satisfies DeviceKind;
