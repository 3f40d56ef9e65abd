import {
  gatePositions,
  lastOpeningCommand,
  nearestStop,
  parseCommands,
  startFraction,
  statusText,
  stopOfStatus,
} from "./slideStops";

test.each([
  [3, [0, 0.2499, 0.25, 0.7499, 0.75, 1], [0, 0, 1, 1, 2, 2]],
  [2, [0, 0.4, 0.5, 0.6, 1], [0, 0, 1, 1, 1]],
])("on a slide with %i stops, a released thumb goes to the nearest stop", (count, fractions, stops) => {
  expect(fractions.map((fraction) => nearestStop(fraction, count))).toEqual(stops);
});

test.each([
  ["closed", "[]", { stop: 1, movesThumb: true }],
  ["half-open", "[]", { stop: 0, movesThumb: true }],
  ["OPEN", "[]", { stop: 2, movesThumb: false }],
  ["opening", '[{"cmd":"open"}]', { stop: 2, movesThumb: true }],
  ["opening", '[{"cmd":"half-open"}]', { stop: 0, movesThumb: true }],
  ["closing", '[{"cmd":"open"}]', undefined],
  ["closing", '[{"cmd":"close"}]', { stop: 1, movesThumb: true }],
  ["middle_50", '[{"cmd":"close"},{"cmd":"half-open"},{"cmd":"open"}]', { stop: 0, movesThumb: true }],
  ["middle_50", "[]", undefined],
  ["middle_50", "not a list", undefined],
  ["locked", '[{"cmd":"open"}]', undefined],
  [undefined, undefined, undefined],
])("the slide of a gate that is %s after the commands %s stands at %j", (status, history, expected) => {
  const commands = parseCommands(history);
  expect(stopOfStatus(status, commands, gatePositions, lastOpeningCommand(commands))).toEqual(expected);
});

test("the thumb starts at the place of the gate's state, or in the middle if the state has no place", () => {
  expect(
    ["half-open", "open", "locked", undefined].map((state) => startFraction(state, gatePositions)),
  ).toEqual([0, 1, 0.5, 0.5]);
});

test("a gate that has stopped half-way is shown with its percentage", () => {
  expect(statusText("middle_35")).toEqual({ key: "motor:MOTOR_STATUS_middle", percent: "35" });
});
