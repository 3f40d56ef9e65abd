import { followSetpoint } from "./setpointMode";

const setpoints = { ECO: 17, COMFORT: 19, HOLIDAY: 12, NIGHT: "17.0" };
const before = { mode: "MANUAL", tint: "OFF" };

test.each([
  ["19.0", "auto", setpoints, { mode: "COMFORT", tint: "COMFORT" }],
  ["17", "auto", setpoints, { mode: "NIGHT", tint: "NIGHT" }],
  ["19", "manual", setpoints, { mode: "COMFORT", tint: "OFF" }],
  ["20", "auto", setpoints, before],
  ["19", "auto", {}, before],
])("setpoint %s in mode %s with %j", (setpoint, mode, known, expected) => {
  expect(followSetpoint(before, { setpoint, mode }, known)).toEqual(expected);
});
