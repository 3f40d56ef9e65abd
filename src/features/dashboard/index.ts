export { FamilyStack } from "./FamilyStack";
export { ProductStack } from "./ProductStack";
export type { WidgetProps } from "./registry/types";
