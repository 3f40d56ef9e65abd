import type { DeviceKind } from "@/device/kind";
import { TypeShutter } from "./TypeShutter";

export const shutter = {
  types: ["KavelaModuleShutter"],
  card: TypeShutter,
  page: "TypeShutterDetails",
  isUsableOffline: true,
  tasks: {
    slots: [
      {
        type: "Schedule",
        name: "Open",
        title: (t) => t("scenarios:OPEN"),
        associatedAction: "UP",
        actionLabel: "scenarios:UP_SHUTTER",
      },
      {
        type: "Schedule",
        name: "Close",
        title: (t) => t("scenarios:CLOSE"),
        associatedAction: "DOWN",
        actionLabel: "scenarios:DOWN_SHUTTER",
      },
    ],
    switches: {},
  },
} as const satisfies DeviceKind;
