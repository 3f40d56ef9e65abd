export { Type2ChLight } from "./Type2ChLight";
export { TypeLight } from "./TypeLight";
