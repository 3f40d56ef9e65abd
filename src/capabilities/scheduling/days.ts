import { cloudNow } from "@/timing";
/** The cloud counts days from 1, Sunday, to 7, Saturday; screens count from 0, Monday. */
export const dayNumberOf = (dayIndex: number) => ((dayIndex + 1) % 7) + 1;
export const dayIndexOf = (dayNumber: number) => (dayNumber + 5) % 7;

export const todayIndex = () => dayIndexOf(new Date(cloudNow()).getDay() + 1);

/** Returns the cloud's numbers of the days that are on. `flags` has one for each day, Monday first. */
export const onDaysCallbackChange = (flags: readonly boolean[]) =>
  flags.flatMap((isOn, dayIndex) => (isOn ? [dayNumberOf(dayIndex)] : []));
