export * from "./extras";
export * from "./families";
export * from "./heating";
export * from "./pairing";
export type { ProductExtras, ProductFamily } from "./types";
