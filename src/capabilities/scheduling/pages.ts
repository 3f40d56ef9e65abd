import { homeCity } from "./city/homeCity";
import { formerCities } from "./city/leaveCities";
import { applicationWeek } from "./programmes/applicationWeek";
import { groupProgramme } from "./programmes/groupProgramme";
import { programmeAim } from "./programmes/programmeAim";
import { taskAim } from "./tasks/taskAim";

export { chooseCity } from "./city/homeCity";
export { leaveCities, moveLostPlans } from "./city/leaveCities";
export { ProductDelayScreen } from "./editors/ProductDelayScreen";
export { ProductScheduleScreen } from "./editors/ProductScheduleScreen";
export { PlannedDevicePage } from "./PlannedDevicePage";
export { ProgramDayBlock } from "./programmes/ProgramDayBlock";
export { SchedulesBlock } from "./rows/SchedulesBlock";

/** What scheduling keeps trying to save until the cloud holds it. */
export const schedulingAims = [
  taskAim,
  programmeAim,
  groupProgramme,
  applicationWeek,
  formerCities,
  homeCity,
];
