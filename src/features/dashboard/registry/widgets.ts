import { DefaultDisconnected } from "../card/DisconnectedLayer";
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
  KavelaModuleGate: TypeDefault,
  Borvane: TypeDefault,
  BorvaneToConnect: TypeDefault,
  Borvane_disconnected: () => null,
  Orbelle_482350: TypeDefault,

  Default_disconnected: DefaultDisconnected,
};
