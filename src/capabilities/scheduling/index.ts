export { getLostPlans } from "./city/sunPlans";
export { dayIndexOf, dayNumberOf, onDaysCallbackChange, todayIndex } from "./days";
export { confirmNewRange, deleteRange, updateRanges } from "./programmes/dayRanges";
export { followProgramme } from "./programmes/followProgramme";
export { convertToSchedule } from "./programmes/heaterTasks";
export {
  copyDay,
  copyWeek,
  type HeatingRange,
  type HeatingWeek,
  mappedActions,
  minutesOf,
  rangeToPercent,
} from "./programmes/heatingWeek";
export {
  convertThermostatToSchedule,
  type ProgEntry,
  readProg,
  thermostatDefaultProg,
} from "./programmes/progParameter";
export {
  getHeatingTasks,
  type HeatingTasks,
  heatersInGroup,
  programmesOf,
} from "./programmes/programmeTasks";
export { readProgramme } from "./programmes/readProgramme";
export { changeProgramme, saveSchedulesOnServer, takeOverHeaters } from "./programmes/saveProgramme";
export { switchProgramme } from "./programmes/switchProgramme";
