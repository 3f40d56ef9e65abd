import type { DeviceKind } from "@/device/kind";
import { TypeQrCodeVDP } from "./card/TypeQrCodeVDP";

export const doorBell = {
  types: ["VDoorBell"],
  card: TypeQrCodeVDP,
  page: "QrCodeVDPCall",
  settings: "VDoorBellSettingsStack",
  fullscreenCall: "DoorBellFullscreenCall",
} as const satisfies DeviceKind;
