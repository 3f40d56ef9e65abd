/*
 * Runs followSetpoint over a table of cases, all from the same starting state, so a case that
 * expects `before` shows that neither name nor colour changed.
 */
import { followSetpoint } from "./setpointMode";

/**
 * ECO and NIGHT come to the same 17, one as a number and one as text, so the cases cover both the
 * conversion and the choice between equal setpoints.
 */
const setpoints = { ECO: 17, COMFORT: 19, HOLIDAY: 12, NIGHT: "17.0" };
/**
 * Neither value is a mode in setpoints, so what was kept can be told from what was newly matched.
 */
const before = { mode: "MANUAL", tint: "OFF" };
const both = (mode: string) => ({ mode, tint: mode });

test.each([
  [
    "a new setpoint gives the card the name and colour of the mode with that setpoint",
    "19.0",
    "auto",
    setpoints,
    both("COMFORT"),
  ],
  ["of two modes with the new setpoint, the card shows the last one", "17", "auto", setpoints, both("NIGHT")],
  [
    "in manual mode, a new setpoint changes the card's mode, but not its colour",
    "19",
    "manual",
    setpoints,
    { mode: "COMFORT", tint: "OFF" },
  ],
  ["a new setpoint that belongs to no mode leaves the card as it was", "20", "auto", setpoints, before],
  ["while the modes' setpoints are unknown, the card stays as it was", "19", "auto", {}, before],
])("%s", (_, setpoint, mode, known, expected) => {
  expect(followSetpoint(before, { setpoint, mode }, known)).toEqual(expected);
});
