export { dayIndexOf, dayNumberOf, onDaysCallbackChange, todayIndex } from "./days";
export { formatObjectScheduleTaskTime, NO_DAYS } from "./tasks/date";
export { getObjectSchedulerTasks, getTaskDescription, type TaskDescriptor } from "./tasks/readTasks";
export { saveOptions } from "./tasks/saveTask";
export { setTaskActivated } from "./tasks/setTaskActivated";
export { type ActionSwitches, getSwitchInitialStatus, initSwitches, onSwitchToggle } from "./tasks/switches";
export type * from "./tasks/types";
