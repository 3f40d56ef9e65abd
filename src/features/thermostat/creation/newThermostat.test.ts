/*
 * Checks the parameters made from the wizard's choices, once with hours and once without. The
 * first case fills the gaps with withDefaultModes before, as the wizard does, and then reads the
 * slots back from their JSON text to compare them day by day.
 */
import { type PassDatas, thermostatParameters, withDefaultModes } from "./newThermostat";

const nameOfMode = { day: "FROST_FREE", night: "ECO" };
const morning = { start: "08:00", end: "10:00", mode: "COMFORT" };

test("the wizard's choices become the thermostat's parameters, with a week that begins on Sunday", () => {
  const chosen: PassDatas = { probe: 5, heaters: [9, 7], week_ranges: [morning] };
  const parameters = thermostatParameters(withDefaultModes(chosen, nameOfMode));
  expect(parameters.slice(0, 3)).toEqual([
    { name: "probe", value: 5 },
    { name: "heaters", value: [9, 7] },
    { name: "modes", value: '{"ECO":19,"COMFORT":21,"NIGHT":17}' },
  ]);
  // The slots are taken by position, so the order of the parameters matters to this test.
  const slots: { day: number; hstart: number; mode: string }[] = JSON.parse(String(parameters[3]?.value));
  const dayOf = (day: number) =>
    slots.filter((slot) => slot.day === day).map(({ hstart, mode }) => `${hstart} ${mode}`);
  expect(slots[0]).toEqual({ day: 0, hstart: 0, mstart: 0, hstop: 6, mstop: 0, mode: "ECO" });
  // Sunday and Saturday have no hours of their own, so the night mode holds until 6 and from 22,
  // with the day mode between.
  expect([dayOf(0), dayOf(6)]).toEqual(Array(2).fill(["0 ECO", "6 FROST_FREE", "22 ECO"]));
  // On Friday, the range from 8 to 10 cuts the day mode in two.
  expect(dayOf(5)).toEqual(["0 ECO", "6 FROST_FREE", "8 COMFORT", "10 FROST_FREE", "22 ECO"]);
});

test("a thermostat without a schedule gets no time slots", () => {
  expect(thermostatParameters({ probe: 5 }).at(-1)).toEqual({ name: "timeSlots", value: "[]" });
});
