export { ProductProgramDayScreen } from "./dayEditor/ProductProgramDayScreen";
export { HeatingModulePage } from "./modulePage/HeatingModulePage";
export { PowerSwitch } from "./modulePage/PowerSwitch";
export { ProductProgramScreen } from "./programme/ProductProgramScreen";
export { ProgramDayBlock } from "./programme/ProgramDayBlock";
export { TypeHeaterDetails } from "./TypeHeaterDetails";
