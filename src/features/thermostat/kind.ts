import type { DeviceKind } from "@/device/kind";
import { ThermostatWidgetView } from "./card/ThermostatWidgetView";

/** The thermostat on the wall, whose class this is, and the application of the same name. */
export const thermostat = {
  types: ["Thermostat"],
  card: ThermostatWidgetView,
  page: "ThermostatDetailsView",
  settings: "ThermostatStacked",
} as const satisfies DeviceKind;
