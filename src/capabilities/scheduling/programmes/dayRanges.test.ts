import { confirmNewRange, deleteRange, updateRanges } from "./dayRanges";
import type { HeatingRange } from "./heatingWeek";

const pilotWire =
  "00:00-06:00 eco, 06:00-09:00 comfort-1, 09:00-12:00 eco, 12:00-17:00 comfort-2, 17:00-22:00 comfort-1, 22:00-24:00 eco";
const heater =
  "00:00-06:00 off, 06:00-09:00 on, 09:00-12:00 off, 12:00-14:00 on, 14:00-17:00 off, 17:00-22:00 on, 22:00-24:00 off";
const boiler = "00:00-06:00 on, 06:00-22:00 off, 22:00-24:00 on";
const days = { "pilot wire's": pilotWire, "heater's": heater, "boiler's": boiler, empty: "" };

function read(text: string): HeatingRange[] {
  return [...text.matchAll(/(\S+)-(\d\S+) ([^,]+)/g)].map(([, start = "", end = "", mode = ""]) => ({
    start,
    end,
    mode,
  }));
}

const write = (day: HeatingRange[]) =>
  day.map(({ start, end, mode }) => `${start}-${end} ${mode}`).join(", ");

/**
 * Returns what one action makes of a day: "add RANGE", "change RANGE" (another mode for the same hours),
 * "retime PLACE to RANGE" (other hours for the range at that place, counted from 0) or "delete PLACE".
 */
function edit(day: string, action: string): string {
  const [verb, ...rest] = action.split(" ");
  const ranges = read(day);
  const defaultMode = day === pilotWire ? "eco" : "off";
  const range = read(rest.slice(-2).join(" "))[0] as HeatingRange;
  const place = Number(rest[0]);
  if (verb === "add") return write(confirmNewRange(ranges, range, defaultMode));
  if (verb === "delete") return write(deleteRange(ranges, place, defaultMode));
  if (verb === "retime") return write(updateRanges(ranges, range, defaultMode, place));
  return write(updateRanges(ranges, range, defaultMode));
}

test.each([
  // Added ranges.
  [
    "pilot wire's",
    "add 08:00-13:00 comfort",
    "06:00-08:00 comfort-1, 08:00-13:00 comfort, 13:00-17:00 comfort-2",
  ],
  ["pilot wire's", "add 12:00-12:00 eco", pilotWire],
  ["pilot wire's", "add 10:00-10:00 comfort", pilotWire],
  ["pilot wire's", "add 23:00-02:00 comfort", "00:00-02:00 comfort, 02:00-06:00 eco, 06:00-09:00 comfort-1"],
  ["pilot wire's", "add 23:00-02:00 comfort", "22:00-23:00 eco, 23:00-23:59 comfort, 23:59-24:00 eco"],
  ["pilot wire's", "add 00:00-00:00 comfort", "00:00-23:59 comfort, 23:59-24:00 eco"],
  ["heater's", "add 08:00-13:00 on", "00:00-06:00 off, 06:00-14:00 on, 14:00-17:00 off"],
  ["boiler's", "add 02:00-04:00 on", "00:00-02:00 off, 02:00-06:00 on, 06:00-22:00 off, 22:00-24:00 on"],
  ["empty", "add 08:00-10:00 on", "00:00-08:00 off, 08:00-10:00 on, 10:00-23:59 off"],
  ["empty", "add 22:00-02:00 on", "00:00-02:00 on, 02:00-22:00 off, 22:00-23:59 on"],
  ["empty", "add 12:00-12:00 off", "00:00-23:59 off"],
  // Another mode for the same hours.
  ["pilot wire's", "change 12:00-17:00 comfort-1", "09:00-12:00 eco, 12:00-22:00 comfort-1, 22:00-24:00 eco"],
  // Re-timed ranges leave their old hours.
  [
    "pilot wire's",
    "retime 3 to 12:00-14:00 comfort-2",
    "12:00-14:00 comfort-2, 14:00-17:00 eco, 17:00-22:00 comfort-1",
  ],
  [
    "pilot wire's",
    "retime 3 to 07:00-17:00 comfort-2",
    "06:00-07:00 comfort-1, 07:00-17:00 comfort-2, 17:00-22:00",
  ],
  [
    "pilot wire's",
    "retime 3 to 17:00-17:00 comfort-2",
    "06:00-09:00 comfort-1, 09:00-17:00 eco, 17:00-22:00 comfort-1",
  ],
  ["pilot wire's", "retime 4 to 18:00-22:00 comfort-1", "12:00-18:00 comfort-2, 18:00-22:00 comfort-1"],
  [
    "pilot wire's",
    "retime 1 to 10:00-09:00 comfort-1",
    "00:00-10:00 eco, 10:00-23:59 comfort-1, 23:59-24:00 eco",
  ],
  ["heater's", "retime 1 to 06:00-06:00 on", "00:00-12:00 off, 12:00-14:00 on"],
  ["heater's", "retime 3 to 12:00-11:00 on", "09:00-12:00 off, 12:00-23:59 on, 23:59-24:00 off"],
  // The first range of a day is reshaped.
  ["boiler's", "retime 0 to 02:00-06:00 on", "00:00-02:00 off, 02:00-06:00 on, 06:00-22:00 off"],
  ["boiler's", "retime 0 to 00:00-05:00 on", "00:00-05:00 on, 05:00-22:00 off, 22:00-24:00 on"],
  ["boiler's", "retime 0 to 00:00-00:00 on", "00:00-24:00 on"],
  ["boiler's", "retime 0 to 06:00-06:00 on", boiler],
  // Deleted ranges.
  ["pilot wire's", "delete 3", "06:00-09:00 comfort-1, 09:00-17:00 eco, 17:00-22:00 comfort-1"],
  ["boiler's", "delete 2", "00:00-06:00 on, 06:00-24:00 off"],
] as const)("the %s day, after %j, holds %s", (day, action, expected) => {
  expect(edit(days[day], action)).toContain(expected);
});
