export * from "./doubleSwing";
export * from "./singleSwing";
export * from "./sliding";
