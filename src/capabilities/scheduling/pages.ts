export { ProductDelayScreen } from "./editors/ProductDelayScreen";
export { ProductScheduleScreen } from "./editors/ProductScheduleScreen";
export { PlannedDevicePage } from "./PlannedDevicePage";
export { ProgramDayBlock } from "./programmes/ProgramDayBlock";
export { SchedulesBlock } from "./rows/SchedulesBlock";
export { takeUpRepairs } from "./takeUpRepairs";
