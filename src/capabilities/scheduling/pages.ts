import { homeCity } from "./city/homeCity";
import { formerCity } from "./city/leaveCity";
import { applicationWeek } from "./programmes/applicationWeek";
import { programmeAim } from "./programmes/programmeAim";
import { taskAim } from "./tasks/taskAim";

export { chooseCity } from "./city/homeCity";
export { leaveCity, moveLostPlans } from "./city/leaveCity";
export { ProductDelayScreen } from "./editors/ProductDelayScreen";
export { ProductScheduleScreen } from "./editors/ProductScheduleScreen";
export { PlannedDevicePage } from "./PlannedDevicePage";
export { ProgramDayBlock } from "./programmes/ProgramDayBlock";
export { SchedulesBlock } from "./rows/SchedulesBlock";

/** What is saved here until the cloud holds it. */
export const schedulingAims = [taskAim, programmeAim, applicationWeek, formerCity, homeCity];
