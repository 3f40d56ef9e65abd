import { objectPairingInfos } from "./pairing";
import { productEntries } from "./products";
import type { Product, ProductFamily } from "./types";

const typeOf = (name: string, { typeName }: Product) => typeName ?? objectPairingInfos[name]?.typeName ?? "";

/** Maps the product that is chosen for a new group to the type of the records that may join it. */
export const kavelaGroupTypes: Readonly<Record<string, string>> = Object.fromEntries(
  productEntries.flatMap(([name, product]) => (product.canJoinGroup ? [[name, typeOf(name, product)]] : [])),
);

export const notInGroupProducts: readonly string[] = productEntries.flatMap(([name, { isHiddenInGroups }]) =>
  isHiddenInGroups ? [name] : [],
);

function typesOfFamily(family: ProductFamily): readonly string[] {
  const members = productEntries.filter(([, product]) => product.family === family);
  const first = members.filter(([, { isFirstOfFamily }]) => isFirstOfFamily);
  const inOrder = new Set([...first, ...members]);
  return [
    ...Array.from(inOrder, ([name, product]) => typeOf(name, product)),
    ...members.flatMap(([, { relatedTypes = [] }]) => relatedTypes),
  ];
}

export const kavelaFamilyTypes: Readonly<Record<ProductFamily, readonly string[]>> = {
  HEATER: typesOfFamily("HEATER"),
  LIGHT: typesOfFamily("LIGHT"),
  SHUTTER: typesOfFamily("SHUTTER"),
  GATE: typesOfFamily("GATE"),
  PLUG: typesOfFamily("PLUG"),
  PROBE: typesOfFamily("PROBE"),
};

/** Maps a record type to the types that it may be shown as. */
export const disguiseEnabled: Readonly<Record<string, readonly string[]>> = Object.fromEntries(
  productEntries.flatMap(([name, product]) =>
    product.disguises ? [[typeOf(name, product), product.disguises]] : [],
  ),
);
