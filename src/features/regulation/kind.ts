import type { DeviceKind } from "@/device/kind";
import { TypeApplicationThermostat } from "./card/TypeApplicationThermostat";

/** The application that heats a room by one probe. Lists have it by the first type; the second is its own id. */
export const regulation = {
  types: ["KavelaThermostat", "kavela_thermostat"],
  card: TypeApplicationThermostat,
  page: "TypeThermostatDetails",
  settings: "RegulationSettingsScreen",
} as const satisfies DeviceKind;
