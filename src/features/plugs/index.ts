export { TypeHeater, TypePlug } from "./TypePlug";
export { TypePlugDetails } from "./TypePlugDetails";
