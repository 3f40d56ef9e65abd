import type { DeviceKind } from "@/device/kind";
import { TypeApplicationThermostat } from "./card/TypeApplicationThermostat";

/** The application that keeps a room warm by one probe. Lists show it by the first name; its own id is the second. */
export const regulation = {
  types: ["KavelaThermostat", "kavela_thermostat"],
  card: TypeApplicationThermostat,
  page: "TypeThermostatDetails",
  settings: "RegulationSettingsScreen",
} as const satisfies DeviceKind;
