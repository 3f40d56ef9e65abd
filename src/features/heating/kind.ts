import { goesOff, keepsFrostOut } from "@/device/heat/ends";
import type { DeviceKind } from "@/device/kind";
import { ToggleOnOffComp } from "@/device/switchCard/ToggleOnOffComp";
import { BoilerWidgetView } from "./boiler/BoilerWidgetView";
import { TypeWirePilot } from "./pilotWire/TypeWirePilot";
import { WirePilotWidgetView } from "./pilotWire/WirePilotWidgetView";

export const heater = {
  types: ["KavelaHeater", "KavelaBoiler"],
  card: ToggleOnOffComp,
  page: "TypeHeaterDetails",
  heatEnds: goesOff,
} as const satisfies DeviceKind;

export const pilotWireHeater = {
  types: ["KavelaWirePilot"],
  card: TypeWirePilot,
  page: "TypeHeaterDetails",
  heatEnds: keepsFrostOut,
} as const satisfies DeviceKind;

/** Has no card of its own, because the cloud's map of types has it shown as a `KavelaHeater`. */
export const zigbeeHeater = {
  types: ["EzspHeater"],
  page: "TypeHeaterDetails",
  heatEnds: goesOff,
} as const satisfies DeviceKind;

export const boilerModule = {
  types: ["EzspBoiler"],
  card: BoilerWidgetView,
  page: "BoilerDetailsView",
  heatEnds: goesOff,
} as const satisfies DeviceKind;

export const pilotWireModule = {
  types: ["EzspWirePilot"],
  card: WirePilotWidgetView,
  page: "WirePilotDetailsView",
  heatEnds: keepsFrostOut,
} as const satisfies DeviceKind;
