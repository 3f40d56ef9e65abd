import type { DeviceKind } from "@/device/kind";
import { ThermostatWidgetView } from "./card/ThermostatWidgetView";

/** Both the thermostat on the wall and the cloud's application called "Thermostat". */
export const thermostat = {
  types: ["Thermostat"],
  card: ThermostatWidgetView,
  page: "ThermostatDetailsView",
  settings: "ThermostatStacked",
} as const satisfies DeviceKind;
