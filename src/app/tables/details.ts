import type { Details } from "@/device/contract";
import { BoilerDetailsView } from "@/features/boiler";
import { DeviceCardDetails, DeviceCardPage } from "@/features/dashboard";
import { DoorKeeperCall } from "@/features/doorPhone";
import { TypeHeaterDetails } from "@/features/heating";
import { WirePilotDetailsView } from "@/features/pilotWire";

/** Details page by display type or class name. */
export const details: Record<string, Details> = {
  // Lights, plugs, shutters
  Kavela2ChLight: DeviceCardDetails,
  KavelaLight: DeviceCardDetails,
  Light: DeviceCardDetails,
  KavelaPlugIn: DeviceCardDetails,
  KavelaPlugOut: DeviceCardDetails,
  KavelaModuleShutter: DeviceCardDetails,

  // Heating and climate
  KavelaHeater: TypeHeaterDetails,
  KavelaBoiler: TypeHeaterDetails,
  KavelaWirePilot: TypeHeaterDetails,
  EzspHeater: TypeHeaterDetails,
  EzspBoiler: BoilerDetailsView,
  EzspWirePilot: WirePilotDetailsView,
  kavela_thermostat: DeviceCardDetails,
  Thermostat: DeviceCardDetails,
  KavelaProbe: DeviceCardDetails,
  EzspProbe: DeviceCardDetails,
  WeatherSupport: DeviceCardDetails,

  // Gates and doors
  KavelaModuleGate: DeviceCardDetails,
  KavelaVDP: DoorKeeperCall,
  VDoorBell: DeviceCardPage,
};
