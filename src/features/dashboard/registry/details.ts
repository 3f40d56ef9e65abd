import { DeviceCardDetails } from "../details/DeviceCardDetails";
import { DeviceCardPage } from "../details/DeviceCardPage";
import { BoilerDetailsView } from "../widgets/boiler/BoilerDetailsView";
import { WirePilotDetailsView } from "../widgets/pilotWire/WirePilotDetailsView";
import type { Details } from "./types";

/** Details page by display type or class name. */
export const objectDetails: Record<string, Details> = {
  // Lights, plugs, shutters
  Kavela2ChLight: DeviceCardDetails,
  KavelaLight: DeviceCardDetails,
  Light: DeviceCardDetails,
  KavelaPlugIn: DeviceCardDetails,
  KavelaPlugOut: DeviceCardDetails,
  KavelaModuleShutter: DeviceCardDetails,

  // Heating and climate
  KavelaHeater: DeviceCardDetails,
  KavelaBoiler: DeviceCardDetails,
  KavelaWirePilot: DeviceCardDetails,
  EzspHeater: DeviceCardDetails,
  EzspBoiler: BoilerDetailsView,
  EzspWirePilot: WirePilotDetailsView,
  kavela_thermostat: DeviceCardDetails,
  Thermostat: DeviceCardDetails,
  KavelaProbe: DeviceCardDetails,
  EzspProbe: DeviceCardDetails,
  WeatherSupport: DeviceCardDetails,

  // Gates and doors
  KavelaModuleGate: DeviceCardDetails,
  KavelaVDP: DeviceCardDetails,
  VDoorBell: DeviceCardPage,
};
