import type { Details } from "@/device/contract";
import { DeviceCardDetails } from "@/features/dashboard";
import { lazy } from "./lazy";

/** Details page by display type or class name. */
export const details: Record<string, Details> = {
  // Lights, plugs, shutters
  Kavela2ChLight: lazy("Type2ChLightDetails"),
  KavelaLight: lazy("TypeLightDetails"),
  EzspLight: lazy("TypeLightDetails"),
  Light: lazy("TypeLightDetails"),
  KavelaPlugIn: lazy("TypePlugDetails"),
  KavelaPlugOut: lazy("TypePlugDetails"),
  KavelaModuleShutter: lazy("TypeShutterDetails"),

  // Heating and climate
  KavelaHeater: lazy("TypeHeaterDetails"),
  KavelaBoiler: lazy("TypeHeaterDetails"),
  KavelaWirePilot: lazy("TypeHeaterDetails"),
  EzspHeater: lazy("TypeHeaterDetails"),
  EzspBoiler: lazy("BoilerDetailsView"),
  EzspWirePilot: lazy("WirePilotDetailsView"),
  kavela_thermostat: DeviceCardDetails,
  Thermostat: DeviceCardDetails,
  KavelaProbe: lazy("TypeKavelaProbeDetails"),
  EzspProbe: lazy("TypeKavelaProbeDetails"),
  WeatherSupport: lazy("TypeWeatherSupportDetails"),

  // Gates and doors
  KavelaVDP: lazy("DoorKeeperCall"),
  KavelaModuleGate: lazy("TypeSentrixDetails"),
  VDoorBell: lazy("QrCodeVDPCall"),
};
