export { Type2ChLight } from "./Type2ChLight";
export { Type2ChLightDetails } from "./Type2ChLightDetails";
export { TypeLight } from "./TypeLight";
export { TypeLightDetails } from "./TypeLightDetails";
