import { Motor_1_WidgetView, Motor_1_WidgetView_disconnected } from "@/features/gateMotor";
import { Orbelle_WidgetView } from "@/features/homeGateway";
import { DefaultDisconnected } from "../card/DisconnectedLayer";
import { TypeSentrix } from "../widgets/gateModule/TypeSentrix";
import { TypeDefault } from "../widgets/TypeDefault";
import type { Widget } from "./types";

/** Widget by type name, display type or class name. A key that ends in "_disconnected" names a disconnected layer. */
export const objectWidgets: Record<string, Widget> = {
  TypeDefault,

  // Lights, plugs, shutters
  Kavela2ChLight: TypeDefault,
  KavelaLight: TypeDefault,
  EzspLight: TypeDefault,
  KavelaPlugIn: TypeDefault,
  KavelaPlugOut: TypeDefault,
  SwitchEzsp: TypeDefault,
  KavelaModuleShutter: TypeDefault,

  // Heating and climate
  KavelaBoiler: TypeDefault,
  KavelaHeater: TypeDefault,
  KavelaWirePilot: TypeDefault,
  EzspBoiler: TypeDefault,
  EzspWirePilot: TypeDefault,
  KavelaThermostat: TypeDefault,
  Thermostat: TypeDefault,
  KavelaProbe: TypeDefault,
  EzspProbe: TypeDefault,
  WeatherSupport: TypeDefault,

  // Gates
  KavelaModuleGate: TypeSentrix,
  Borvane: Motor_1_WidgetView,
  BorvaneToConnect: Motor_1_WidgetView,
  Borvane_disconnected: Motor_1_WidgetView_disconnected,
  // Its card is the way to connect it, so nothing may cover that.
  BorvaneToConnect_disconnected: Motor_1_WidgetView_disconnected,
  Orbelle_482350: Orbelle_WidgetView,

  Default_disconnected: DefaultDisconnected,
};
