import { formerCity } from "./city/leaveCity";
import { applicationWeek } from "./programmes/applicationWeek";
import { programmeAim } from "./programmes/programmeAim";
import { taskAim } from "./tasks/taskAim";

export { leaveCity, moveLostPlans } from "./city/leaveCity";
export { newCity } from "./city/newCity";
export { ProductDelayScreen } from "./editors/ProductDelayScreen";
export { ProductScheduleScreen } from "./editors/ProductScheduleScreen";
export { PlannedDevicePage } from "./PlannedDevicePage";
export { ProgramDayBlock } from "./programmes/ProgramDayBlock";
export { SchedulesBlock } from "./rows/SchedulesBlock";

/** What is saved here until the cloud holds it. */
export const schedulingAims = [taskAim, programmeAim, applicationWeek, formerCity];
