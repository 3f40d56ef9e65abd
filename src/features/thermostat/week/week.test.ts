import type { StatusDictionary } from "@/records/types";
import { readModeSetpoints } from "../readThermostat";
import { completeDay, type DayRange, insertRange } from "./dayRanges";
import { defaultWeek } from "./defaultWeek";
import { gatewayCalendar } from "./gatewayCalendar";
import { formatServerWeek, readTimeSlots, timeSlotsParameter, timeSlotsToAppFormat } from "./timeSlots";

const read = (text: string): DayRange[] =>
  text
    ? text.split(", ").map((range) => {
        const [start = "", end = "", mode = ""] = range.split(/[- ]/);
        return { start, end, mode };
      })
    : [];
const write = (day: DayRange[]) => day.map(({ start, end, mode }) => `${start}-${end} ${mode}`).join(", ");

const wallThermostatSetpoints = (statusDictionary: StatusDictionary) =>
  readModeSetpoints({ typeName: "Thermostat_482342", statusDictionary });

const day = "00:00-06:00 NIGHT, 06:00-22:00 ECO, 22:00-24:00 NIGHT";

test.each([
  [
    "takes its hours from both neighbours",
    day,
    "05:00-07:00 COMFORT",
    "00:00-05:00 NIGHT, 05:00-07:00 COMFORT, 07:00-22:00 ECO, 22:00-24:00 NIGHT",
  ],
  [
    "splits the range around it",
    day,
    "01:00-02:00 ECO",
    "00:00-01:00 NIGHT, 01:00-02:00 ECO, 02:00-06:00 NIGHT, 06:00-22:00 ECO, 22:00-24:00 NIGHT",
  ],
  [
    "replaces a range with the same hours",
    day,
    "6:0-22:0 COMFORT",
    "00:00-06:00 NIGHT, 06:00-22:00 COMFORT, 22:00-24:00 NIGHT",
  ],
  ["of 24 hours replaces the whole day", day, "00:00-24:00 OFF", "00:00-24:00 OFF"],
  [
    "in free hours changes no other range",
    "08:00-12:00 COMFORT",
    "05:00-06:00 ECO",
    "05:00-06:00 ECO, 08:00-12:00 COMFORT",
  ],
  ["can be the first of a day", "", "05:00-06:00 ECO", "05:00-06:00 ECO"],
])("an inserted range %s", (_, before, range, after) => {
  expect(write(insertRange(read(before), read(range)[0] as DayRange))).toBe(after);
});

test("the hours between the chosen ranges are filled; where two ranges overlap, the one chosen last counts", () => {
  const entered = read("07:00-09:00 COMFORT, 08:00-10:00 OFF");
  expect(write(completeDay(entered, "ECO", "OFF"))).toBe(
    "00:00-06:00 OFF, 06:00-07:00 ECO, 07:00-08:00 COMFORT, 08:00-10:00 OFF, 10:00-22:00 ECO, 22:00-24:00 OFF",
  );
  expect(write(completeDay([]))).toBe(day);
});

test("the cloud gets a week with Sunday first and without empty ranges, and the app reads it back", () => {
  const week = [read("07:30-08:45 ECO"), [], [], [], [], [], read("00:00-24:00 OFF, 24:00-24:00 ECO")];
  const { value } = timeSlotsParameter(formatServerWeek(week));
  expect(value).toBe(
    '[{"day":0,"hstart":0,"mstart":0,"hstop":24,"mstop":0,"mode":"OFF"},' +
      '{"day":1,"hstart":7,"mstart":30,"hstop":8,"mstop":45,"mode":"ECO"}]',
  );
  const sunday = read("00:00-24:00 OFF");
  expect(timeSlotsToAppFormat(readTimeSlots(value) ?? [])).toEqual([...week.slice(0, 6), sunday]);
});

test.each([
  ["the default setpoints", "100000551060019012200055", {}],
  [
    "setpoints of its own",
    "100000051060025512200005",
    { __user_modesetpoints: '{"OFF":"00.5","COMFORT":"25.5"}' },
  ],
  ["a mode without a setpoint", "", { __user_modesetpoints: '{"ECO":17}' }],
])("a Monday with %s becomes the calendar %j", (_, calendar, statuses) => {
  const monday = read("00:00-06:00 OFF, 06:00-22:00 COMFORT, 22:00-23:00 OFF, 23:00-24:00 NIGHT");
  expect(gatewayCalendar(formatServerWeek([monday]), wallThermostatSetpoints(statuses))).toBe(calendar);
});

test("the calendar for a new thermostat holds every range of the default week", () => {
  const slots = formatServerWeek(defaultWeek);
  expect(gatewayCalendar(slots, wallThermostatSetpoints({}))).toHaveLength(8 * slots.length);
});
