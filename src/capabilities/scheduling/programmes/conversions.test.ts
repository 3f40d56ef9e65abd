import { heaterFamilyPrograms, wirePilotDefaultScheduledatas } from "@/config/products";
import type { SchedulerTaskDescription } from "@/records/taskDescription";
import { convertToSchedule, tasksOfWeek, toSchedulerActions } from "./heaterTasks";
import { currentMode, getCurrentTimeProgramAction, type HeatingWeek, rangeToPercent } from "./heatingWeek";
import {
  convertThermostatToSchedule,
  convertWeekToProgParameter,
  type ProgEntry,
  presentEntry,
  readProg,
} from "./progParameter";

const EVERY_DAY = "2,3,4,5,6,7,1";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const writeDay = (week: HeatingWeek, day = 0) =>
  week[day]?.map(({ start, end, mode }) => `${start}-${end} ${mode}`).join(", ");

test("a week becomes one task for each hour and mode, and is read back from those tasks", () => {
  jest.setSystemTime(1_700_000_874_177);
  const actions = toSchedulerActions(1234, tasksOfWeek(wirePilotDefaultScheduledatas));
  const tasks = actions.map(({ mArgs, oArgs }) =>
    [...(mArgs ?? []), ...(oArgs ?? [])].map(({ value }) => value),
  );
  expect(tasks).toEqual([
    [`0 0 0 ? * ${EVERY_DAY}`, "1234", "ECO", "__Heat-Sched-1234-iqip0"],
    ["0 0 6 ? * 2,3,4,5,6", "1234", "COMFORT -1", "__Heat-Sched-1234-iqip1"],
    ["0 0 9 ? * 2,3,4,5,6", "1234", "ECO", "__Heat-Sched-1234-iqip2"],
    ["0 0 12 ? * 2,3,4,5,6", "1234", "COMFORT -2", "__Heat-Sched-1234-iqip3"],
    ["0 0 17 ? * 2,3,4,5,6", "1234", "COMFORT -1", "__Heat-Sched-1234-iqip4"],
    [`0 0 22 ? * ${EVERY_DAY}`, "1234", "ECO", "__Heat-Sched-1234-iqip5"],
    ["0 0 7 ? * 7,1", "1234", "COMFORT -1", "__Heat-Sched-1234-iqip6"],
    ["0 0 12 ? * 7,1", "1234", "COMFORT", "__Heat-Sched-1234-iqip7"],
    ["0 0 17 ? * 7,1", "1234", "COMFORT -2", "__Heat-Sched-1234-iqip8"],
  ]);

  const descriptions = tasks.map(([date, objectId, action]) => ({ date, objectId, action }));
  const week = convertToSchedule(1234, descriptions as SchedulerTaskDescription[]);
  expect(week).toEqual(wirePilotDefaultScheduledatas);
});

test("of two tasks at the same time, the one listed last sets the mode", () => {
  const week = convertToSchedule(1, [
    { date: "0 0 0 ? * 2", action: "OFF" },
    { date: "0 30 6 ? * 2", action: "ON" },
    { date: "0 30 6 ? * 2", action: "HORS-GEL" },
  ]);
  expect(writeDay(week)).toBe("00:00-06:30 off, 06:30-24:00 frost-free");
});

test.each<[string, string, ProgEntry[]]>([
  [
    "durations as texts",
    "00:00-06:00 off, 06:00-12:00 eco, 12:00-20:00 comfort, 20:00-23:59 off",
    [
      { cron: `0 0 * * ${EVERY_DAY}`, value: "off", duration: "360" },
      { cron: `0 6 * * ${EVERY_DAY}`, value: "eco", duration: "360" },
      { cron: `0 12 * * ${EVERY_DAY}`, value: "comfort", duration: "480" },
      { cron: `0 20 * * ${EVERY_DAY}`, value: "off", duration: "210" },
      { cron: null, value: "eco" },
    ],
  ],
  [
    "a single range",
    "00:00-07:00 off, 07:00-08:00 eco, 08:00-23:59 off",
    [{ cron: "0 7 * * 2", value: "eco", duration: 60 }],
  ],
  [
    "a range up to midnight",
    "00:00-22:00 off, 22:00-23:59 eco",
    [{ cron: "0 22 * * 2", value: "eco", duration: 120 }],
  ],
])("a regulation's programme with %s is read as %s", (_, monday, prog) => {
  expect(writeDay(convertThermostatToSchedule(1, prog))).toBe(monday);
});

test.each([
  ["", "00:00-06:00 off, 06:00-12:00 eco, 12:00-20:00 comfort, 20:00-23:59 off"],
  [[{ cron: null, value: "eco" }], ""],
])("a regulation whose programme is %j shows %j for Monday", (prog, monday) => {
  expect(writeDay(convertThermostatToSchedule(1, readProg({ parameters: { prog } })))).toBe(monday);
});

test("a regulation's programme is read as it was saved, but for the last minute of each day", () => {
  const week = heaterFamilyPrograms.kavela_thermostat?.defaultSchedule ?? [];
  const prog = convertWeekToProgParameter(week, 1);
  expect(prog[1]).toEqual({ cron: "0 6 * * 2,3,4,5,6", value: "comfort-1", duration: 180 });
  const again = convertThermostatToSchedule(1, prog);
  expect(again).toEqual(
    week.map((day) => day.map((range) => ({ ...range, end: range.end.replace("24:00", "23:59") }))),
  );
});

test.each([
  ["on a Saturday night", "eco", "ECO", new Date(2024, 2, 2, 23, 0)],
  ["on a Sunday afternoon", "comfort", "COMFORT", new Date(2024, 2, 3, 12, 1)],
  ["at the exact time of a change from eco to comfort-1", "eco", "ECO", new Date(2024, 2, 4, 6, 0)],
  [
    "a millisecond after a change from eco to comfort-1",
    "comfort-1",
    "COMFORT -1",
    new Date(2024, 2, 4, 6, 0, 0, 1),
  ],
  ["at midnight", undefined, undefined, new Date(2024, 2, 4, 0, 0)],
])("%s, the programme's mode is %s", (_, mode, action, now) => {
  jest.setSystemTime(now);
  expect(currentMode(wirePilotDefaultScheduledatas)).toBe(mode);
  expect(getCurrentTimeProgramAction(wirePilotDefaultScheduledatas)).toBe(action);
  expect(presentEntry(wirePilotDefaultScheduledatas)).toEqual({ cron: null, value: mode ?? "off" });
});

test.each([
  ["00:00", "23:59", 100],
  ["06:00", "09:00", 12],
  ["22:00", "24:00", 8],
])("%s to %s takes %i percent of a day", (start, end, share) => {
  expect(rangeToPercent(start, end)).toBe(share);
});
