import type { Details, DetailsProps } from "@/device/contract";
import { DeviceCardDetails } from "@/features/dashboard";
import { entriesOf } from "./kinds";
import { late, lazy } from "./lazy";

/** Details page by display type or class name. */
export const details: Record<string, Details> = {
  ...entriesOf(({ page }) => page && late<DetailsProps>(page)),

  // Heating and climate
  KavelaHeater: lazy("TypeHeaterDetails"),
  KavelaBoiler: lazy("TypeHeaterDetails"),
  KavelaWirePilot: lazy("TypeHeaterDetails"),
  EzspHeater: lazy("TypeHeaterDetails"),
  EzspBoiler: lazy("BoilerDetailsView"),
  EzspWirePilot: lazy("WirePilotDetailsView"),
  kavela_thermostat: DeviceCardDetails,
  Thermostat: lazy("ThermostatDetailsView"),
  KavelaProbe: lazy("TypeKavelaProbeDetails"),
  EzspProbe: lazy("TypeKavelaProbeDetails"),
  WeatherSupport: lazy("TypeWeatherSupportDetails"),

  // Gates and doors
  KavelaVDP: lazy("DoorKeeperCall"),
  VDoorBell: lazy("QrCodeVDPCall"),
};
