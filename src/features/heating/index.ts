export { HeatingModulePage } from "./modulePage/HeatingModulePage";
export { HeatingModuleRow } from "./modulePage/HeatingModuleRow";
export { PowerSwitch } from "./modulePage/PowerSwitch";
export { ProgramDayBlock } from "./programme/ProgramDayBlock";
export { useHeater } from "./useHeater";
