import type { Widget } from "@/device/contract";
import { DefaultDisconnected } from "@/device/page/DisconnectedLayer";
import { TypeDefault } from "@/features/dashboard";
import { TypeQrCodeVDP } from "@/features/doorBell";
import { TypeDoorKeeper } from "@/features/doorPhone";
import { Motor_1_WidgetView, Motor_1_WidgetView_disconnected } from "@/features/gateMotor";
import { BoilerWidgetView, TypeHeater, TypeWirePilot, WirePilotWidgetView } from "@/features/heating";
import { Orbelle_WidgetView } from "@/features/homeGateway";
import { TypeKavelaProbe } from "@/features/probes";
import { ThermostatWidgetView, TypeApplicationThermostat } from "@/features/thermostat";
import { TypeWeather } from "@/features/weather";
import { entriesOf } from "./kinds";

/** Widget by type name, display type or class name. A key that ends in "_disconnected" names a disconnected layer. */
export const cards: Record<string, Widget> = {
  TypeDefault,

  ...entriesOf(({ card }) => card),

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
  Borvane: Motor_1_WidgetView,
  BorvaneToConnect: Motor_1_WidgetView,
  Borvane_disconnected: Motor_1_WidgetView_disconnected,
  // Its card is the way to connect it, so nothing may cover that.
  BorvaneToConnect_disconnected: Motor_1_WidgetView_disconnected,
  Orbelle_482350: Orbelle_WidgetView,

  // Doors
  KavelaVDP: TypeDoorKeeper,
  VDoorBell: TypeQrCodeVDP,

  Default_disconnected: DefaultDisconnected,
};
