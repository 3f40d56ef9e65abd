export { FamilyStack } from "./FamilyStack";
export { ProductStack } from "./ProductStack";
