import type { Details } from "@/device/contract";
import { BoilerDetailsView } from "@/features/boiler";
import { DeviceCardDetails } from "@/features/dashboard";
import { QrCodeVDPCall } from "@/features/doorBell";
import { DoorKeeperCall } from "@/features/doorPhone";
import { TypeSentrixDetails } from "@/features/gateModule";
import { Type2ChLightDetails, TypeLightDetails } from "@/features/lights";
import { WirePilotDetailsView } from "@/features/pilotWire";
import { TypePlugDetails } from "@/features/plugs";
import { TypeShutterDetails } from "@/features/shutters";
import { TypeWeatherSupportDetails } from "@/features/weather";
import { lazy } from "./lazy";

// The curves of measurements come with these two.
const TypeHeaterDetails = lazy(
  async () => (await import("@/features/heating/TypeHeaterDetails")).TypeHeaterDetails,
);
const TypeKavelaProbeDetails = lazy(
  async () => (await import("@/features/probes/TypeKavelaProbeDetails")).TypeKavelaProbeDetails,
);

/** Details page by display type or class name. */
export const details: Record<string, Details> = {
  // Lights, plugs, shutters
  Kavela2ChLight: Type2ChLightDetails,
  KavelaLight: TypeLightDetails,
  EzspLight: TypeLightDetails,
  Light: TypeLightDetails,
  KavelaPlugIn: TypePlugDetails,
  KavelaPlugOut: TypePlugDetails,
  KavelaModuleShutter: TypeShutterDetails,

  // Heating and climate
  KavelaHeater: TypeHeaterDetails,
  KavelaBoiler: TypeHeaterDetails,
  KavelaWirePilot: TypeHeaterDetails,
  EzspHeater: TypeHeaterDetails,
  EzspBoiler: BoilerDetailsView,
  EzspWirePilot: WirePilotDetailsView,
  kavela_thermostat: DeviceCardDetails,
  Thermostat: DeviceCardDetails,
  KavelaProbe: TypeKavelaProbeDetails,
  EzspProbe: TypeKavelaProbeDetails,
  WeatherSupport: TypeWeatherSupportDetails,

  // Gates and doors
  KavelaVDP: DoorKeeperCall,
  KavelaModuleGate: TypeSentrixDetails,
  VDoorBell: QrCodeVDPCall,
};
