import type { IllustrationName } from "@/icons";

type ProductImages = Readonly<Record<string, IllustrationName | undefined>>;

/** Pictures of products, by their id. */
export const KavelaProductsImages: ProductImages = {
  "ZORV-O": "heatingModule",
  "ZORV-B": "onOffModule",
  "ZORV-P": "heatingModule",
  "LUMEA-2": "lightModule",
  "LUMEA-LED": "ledModule",
  OSTREN: "shutterModule",
  SENTRIX: "onOffModule",
  "VASK-I": "plugIndoor",
  "VASK-O": "plugOutdoor",
  "PROBE-TEMP": "temperatureProbe",
  THERMOSTAT: "thermostat",
  DOORKEEPER: "doorPhoneConsole",
  "NO-QR-BASIC": "doorBell",
  WEATHER: "weather",
};

/** More pictures of products, which only the page of a category shows. */
export const KyvoProductsImages: ProductImages = {
  QVN_438101: "gateMotor",
  QVN_438102: "gateMotor",
  QVN_438103: "gateMotor",
  QVN_MOTOR: "gateMotor",
  ORBELLE: "homeGateway",
  GW_THERMOSTAT: "wallThermostat",
};
