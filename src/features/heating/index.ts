export { HeatingModuleRow } from "./modulePage/HeatingModuleRow";
export { useHeater } from "./useHeater";
