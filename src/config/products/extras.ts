import { findEntry } from "../findEntry";
import { objectPairingInfos } from "./pairing";
import { productEntries, productTable } from "./products";
import type { PairingInfo, ProductExtras } from "./types";

export const kavelaProducts: readonly string[] = productEntries.flatMap(([name, { card }]) =>
  card ? [name] : [],
);

export const extrasProductByCommercialName: Readonly<Record<string, Pick<PairingInfo, "typeName">>> =
  Object.fromEntries(
    productEntries.flatMap(([name, { typeName }]) => (typeName ? [[name, { typeName }]] : [])),
  );

/** The order matters: `getProductExtras` takes the first product that has the record type. */
export const productByCommercialName: Readonly<Record<string, Partial<PairingInfo>>> = {
  ...extrasProductByCommercialName,
  ...objectPairingInfos,
};

/** Returns how the cards of a record type differ from other cards. */
export function getProductExtras(typeName: string | undefined): ProductExtras | undefined {
  if (typeName === undefined) return undefined;
  const product = Object.keys(productByCommercialName).find(
    (key) => productByCommercialName[key]?.typeName === typeName,
  );
  return findEntry(productTable, product ?? typeName)?.card;
}
