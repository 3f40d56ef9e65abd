import type { DeviceKind } from "@/device/kind";
import { Orbelle_WidgetView } from "./card/Orbelle_WidgetView";
import { OrbelleDisconnected } from "./card/OrbelleDisconnected";

export const homeGateway = {
  types: ["Orbelle_482350"],
  card: Orbelle_WidgetView,
  disconnectedLayer: OrbelleDisconnected,
  settings: "SettingsOrbelleStack",
} as const satisfies DeviceKind;
