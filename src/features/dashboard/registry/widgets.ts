import { Motor_1_WidgetView, Motor_1_WidgetView_disconnected } from "@/features/gateMotor";
import { Orbelle_WidgetView } from "@/features/homeGateway";
import { ThermostatWidgetView, TypeApplicationThermostat } from "@/features/thermostat";
import { DefaultDisconnected } from "../card/DisconnectedLayer";
import { BoilerWidgetView } from "../widgets/boiler/BoilerWidgetView";
import { TypeSentrix } from "../widgets/gateModule/TypeSentrix";
import { Type2ChLight } from "../widgets/lights/Type2ChLight";
import { TypeLight } from "../widgets/lights/TypeLight";
import { TypeWirePilot } from "../widgets/pilotWire/TypeWirePilot";
import { WirePilotWidgetView } from "../widgets/pilotWire/WirePilotWidgetView";
import { TypeHeater, TypePlug } from "../widgets/plugs/TypePlug";
import { TypeKavelaProbe } from "../widgets/probes/TypeKavelaProbe";
import { TypeShutter } from "../widgets/shutters/TypeShutter";
import { TypeDefault } from "../widgets/TypeDefault";
import { TypeWeather } from "../widgets/weather/TypeWeather";
import type { Widget } from "./types";

/** Widget by type name, display type or class name. A key that ends in "_disconnected" names a disconnected layer. */
export const objectWidgets: Record<string, Widget> = {
  TypeDefault,

  // Lights, plugs, shutters
  Kavela2ChLight: Type2ChLight,
  KavelaLight: TypeLight,
  EzspLight: TypeLight,
  KavelaPlugIn: TypePlug,
  KavelaPlugOut: TypePlug,
  SwitchEzsp: TypePlug,
  KavelaModuleShutter: TypeShutter,

  // Heating and climate
  KavelaBoiler: TypeHeater,
  KavelaHeater: TypeHeater,
  KavelaWirePilot: TypeWirePilot,
  EzspBoiler: BoilerWidgetView,
  EzspWirePilot: WirePilotWidgetView,
  KavelaThermostat: TypeApplicationThermostat,
  Thermostat: ThermostatWidgetView,
  KavelaProbe: TypeKavelaProbe,
  EzspProbe: TypeKavelaProbe,
  WeatherSupport: TypeWeather,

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
