import { findEntry } from "../findEntry";
import { objectPairingInfos, type PairingInfo } from "./pairing";

/** How a product's card differs from the others. */
export interface ProductExtras {
  /** A settings button on the card. */
  showConfig?: boolean;
  /** No button to the detailed view. */
  noLevel2?: boolean;
  noHeader?: boolean;
}

const productExtras: Readonly<Record<string, ProductExtras>> = {
  "ZORV-O": {},
  "ZORV-P": {},
  "ZORV-B": {},
  "VASK-I": {},
  "VASK-O": {},
  "LUMEA-LED": {},
  "LUMEA-2": {},
  OSTREN: {},
  SENTRIX: { showConfig: true },
  DOORKEEPER: {},
  "QR-BASIC": {},
  "PROBE-TEMP": {},
  GATE: { showConfig: true, noLevel2: true },
  WEATHER: { noLevel2: false },
  "GATE-TO-CONNECT": { noLevel2: true, showConfig: true },
  "EZSP-WIREPILOT": {},
  ORBELLE: { noLevel2: true, showConfig: true },
  ORBELLE_482350: { noLevel2: true, showConfig: true },
  GLIMMERDOR: { noLevel2: true, showConfig: true, noHeader: true },
};

export const kavelaProducts: readonly string[] = Object.keys(productExtras);

export const extrasProductByCommercialName: Readonly<Record<string, Pick<PairingInfo, "typeName">>> = {
  THERMOSTAT: { typeName: "KavelaThermostat" },
  WEATHER: { typeName: "WeatherSupport" },
  OSTREN: { typeName: "KavelaModuleShutter" },
  GATE: { typeName: "Borvane" },
  "GATE-TO-CONNECT": { typeName: "BorvaneToConnect" },
  ORBELLE_482350: { typeName: "Orbelle_482350" },
  GLIMMERDOR: { typeName: "Glimmerdor" },
};

/** The order counts: the first product of a record type gives the type its extras. */
export const productByCommercialName: Readonly<Record<string, Partial<PairingInfo>>> = {
  ...extrasProductByCommercialName,
  ...objectPairingInfos,
};

/** The extras of the cards of a record type. */
export function getProductExtras(typeName: string | undefined): ProductExtras | undefined {
  if (typeName === undefined) return undefined;
  const product = Object.keys(productByCommercialName).find(
    (key) => productByCommercialName[key]?.typeName === typeName,
  );
  return findEntry(productExtras, product ?? typeName);
}
