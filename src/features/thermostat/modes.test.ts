import { modeInForce } from "./modes";

test.each([
  ["auto", "ECO", "ECO"],
  ["auto", undefined, "auto"],
  ["manual", "ECO", "manual"],
  ["holiday", "COMFORT", "holiday"],
  ["OFF", "COMFORT", "off"],
])(
  "a thermostat in the mode %s whose programme has chosen %s heats by %s",
  (mode, __th_auto_mode, inForce) => {
    expect(modeInForce({ mode, __th_auto_mode })).toBe(inForce);
  },
);
