import type { DayRange } from "./dayRanges";
import type { WeekSchedule } from "./timeSlots";

const workingDay: DayRange[] = [
  { start: "00:00", end: "06:00", mode: "ECO" },
  { start: "06:00", end: "08:00", mode: "COMFORT" },
  { start: "08:00", end: "17:00", mode: "ECO" },
  { start: "17:00", end: "22:00", mode: "COMFORT" },
  { start: "22:00", end: "24:00", mode: "ECO" },
];
const weekendDay: DayRange[] = [
  { start: "00:00", end: "07:00", mode: "ECO" },
  { start: "07:00", end: "23:00", mode: "COMFORT" },
  { start: "23:00", end: "24:00", mode: "ECO" },
];

/** The week of a thermostat that has none yet. Its modes are those that every thermostat has a setpoint for. */
export const defaultWeek: WeekSchedule = [
  ...Array.from({ length: 5 }, () => workingDay),
  weekendDay,
  weekendDay,
];
