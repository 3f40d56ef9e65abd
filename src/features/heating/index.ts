export { HeatingModulePage } from "./modulePage/HeatingModulePage";
export { HeatingModuleRow } from "./modulePage/HeatingModuleRow";
export { PowerSwitch } from "./modulePage/PowerSwitch";
export { useHeater } from "./useHeater";
