export { Type2ChLightDetails } from "./Type2ChLightDetails";
export { TypeLightDetails } from "./TypeLightDetails";
