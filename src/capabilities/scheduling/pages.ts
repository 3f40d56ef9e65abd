import { applicationWeek } from "./programmes/applicationWeek";
import { programmeAim } from "./programmes/programmeAim";
import { taskAim } from "./tasks/taskAim";

export { ProductDelayScreen } from "./editors/ProductDelayScreen";
export { ProductScheduleScreen } from "./editors/ProductScheduleScreen";
export { PlannedDevicePage } from "./PlannedDevicePage";
export { ProgramDayBlock } from "./programmes/ProgramDayBlock";
export { SchedulesBlock } from "./rows/SchedulesBlock";
export { moveToCity } from "./tasks/moveToCity";

/** What is saved here until the cloud holds it. */
export const schedulingAims = [taskAim, programmeAim, applicationWeek];
