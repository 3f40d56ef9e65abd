import type { DeviceKind } from "@/device/kind";
import { TypeQrCodeVDP } from "./card/TypeQrCodeVDP";

export const doorBell = {
  types: ["VDoorBell"],
  card: TypeQrCodeVDP,
  page: "QrCodeVDPCall",
  hasOwnHeader: true,
  settings: "VDoorBellSettingsStack",
  fullscreenCall: "DoorBellFullscreenCall",
} as const satisfies DeviceKind;
