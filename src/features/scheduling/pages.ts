export { ProductDelayScreen } from "./editors/ProductDelayScreen";
export { ProductScheduleScreen } from "./editors/ProductScheduleScreen";
export { SchedulesBlock } from "./rows/SchedulesBlock";
export { gateSlots, shutterSlots, switchSlots } from "./rows/taskSlots";
