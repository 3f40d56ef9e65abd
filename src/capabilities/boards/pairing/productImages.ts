import type { IllustrationName } from "@/icons";

/** Pictures of the products that a search can find, by the key in their pairing entry. */
export const productImages: Readonly<Record<string, IllustrationName>> = {
  ezspHeater: "heatingModule",
  QVN_438101: "gateJack",
  QVN_438102: "slidingGateMotor",
  QVN_438103: "gateMotor",
  ORBELLE: "homeGateway",
  GW_THERMOSTAT: "wallThermostat",
};
