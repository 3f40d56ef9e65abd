import { followSetpoint } from "./setpointMode";

const setpoints = { ECO: 17, COMFORT: 19, HOLIDAY: 12, NIGHT: "17.0" };
const before = { mode: "MANUAL", tint: "OFF" };
const both = (mode: string) => ({ mode, tint: mode });

test.each([
  ["a setpoint gives the card the name and colour of its mode", "19.0", "auto", setpoints, both("COMFORT")],
  ["of two modes with the same setpoint, the last one counts", "17", "auto", setpoints, both("NIGHT")],
  ["in manual mode, the card keeps its colour", "19", "manual", setpoints, { mode: "COMFORT", tint: "OFF" }],
  ["a setpoint of no mode changes nothing", "20", "auto", setpoints, before],
  ["without known setpoints, nothing changes", "19", "auto", {}, before],
])("%s", (_, setpoint, mode, known, expected) => {
  expect(followSetpoint(before, { setpoint, mode }, known)).toEqual(expected);
});
