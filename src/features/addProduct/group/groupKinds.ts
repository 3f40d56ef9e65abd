import { kavelaGroupTypes, kavelaProducts, notInGroupProducts } from "@/config/products";

/** Kinds that stand for several products. */
const genericGroupTypes: Readonly<Record<string, readonly string[]>> = {
  PLUG: ["KavelaPlugIn", "KavelaPlugOut", "SwitchEzsp"],
};

export const genericProducts: readonly string[] = Object.keys(genericGroupTypes);

/** The kinds of devices that can form a group, in display order. */
export const groupKinds: readonly string[] = [
  ...kavelaProducts.filter((product) => !notInGroupProducts.includes(product)),
  ...genericProducts,
];

/** The record types of a kind's devices, in one text with commas between. Some kinds have none yet. */
export const memberTypesOf = (kind: string): string | undefined =>
  genericGroupTypes[kind]?.join(",") ?? kavelaGroupTypes[kind];
