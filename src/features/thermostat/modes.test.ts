import { modeInForce } from "./modes";

test.each([
  ["auto", "ECO", "ECO"],
  ["auto", undefined, "auto"],
  ["manual", "ECO", "manual"],
  ["holiday", "COMFORT", "holiday"],
])("in %s, after its programme chose %s, a thermostat follows %s", (mode, __th_auto_mode, inForce) => {
  expect(modeInForce({ mode, __th_auto_mode })).toBe(inForce);
});
