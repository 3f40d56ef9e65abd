import type { DeviceKind } from "@/device/kind";
import { TypeApplicationThermostat } from "./card/TypeApplicationThermostat";

/**
 * The application that heats a room by one probe. Its card is found by the first type, its pages by the second: the
 * application's id.
 */
export const regulation = {
  types: ["KavelaThermostat", "kavela_thermostat"],
  card: TypeApplicationThermostat,
  page: "TypeThermostatDetails",
  settings: "RegulationSettingsScreen",
} as const satisfies DeviceKind;
