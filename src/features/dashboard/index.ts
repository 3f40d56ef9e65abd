export { TypeDefault } from "./card/TypeDefault";
export { FamilyStack } from "./FamilyStack";
export { ProductStack } from "./ProductStack";
