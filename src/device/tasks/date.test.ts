import { buildTaskDate, formatObjectScheduleTaskTime, NO_DAYS } from "./date";

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 3, 6, 0) }));
afterEach(() => jest.useRealTimers());

test.each([
  ["07:30:00", [2, 3, 4, 5, 6], "00 30 07 ?  * 2,3,4,5,6"],
  ["13:00:00", ["7", "1"], "00 00 13 ?  * 7,1"],
  ["07:05:00", NO_DAYS, "20240303070500"],
  ["07:05", [], "202403030705"],
  ["+1h30m", NO_DAYS, "+1h30m"],
])("the time %s on the days %j is written %j, and read back", (time, days, date) => {
  expect(buildTaskDate(time, days)).toBe(date);
  const read = formatObjectScheduleTaskTime(date);
  expect(read.time).toBe(time === "07:05" ? "07:05:00" : time);
  expect(read.days).toEqual(days.map(Number).filter(Boolean));
});

test.each([
  ["0 0 22 ? * 1", "22:00:00", [1]],
  ["0 30 6 ? * 2", "06:30:00", [2]],
  [undefined, "00:00:00", []],
])("the task date %j means the time %s on the days %j", (date, time, days) => {
  expect(formatObjectScheduleTaskTime(date)).toEqual({ time, days });
});
