import type { DeviceKind } from "@/device/kind";
import { Orbelle_WidgetView } from "./card/Orbelle_WidgetView";

export const homeGateway = {
  types: ["Orbelle_482350"],
  card: Orbelle_WidgetView,
  settings: "SettingsOrbelleStack",
} as const satisfies DeviceKind;
