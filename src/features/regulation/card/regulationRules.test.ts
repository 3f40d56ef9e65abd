import { boostEnd, modeInForce, nextSetpoint } from "./regulationRules";

test.each([
  ["9h5", "09:05"],
  ["21h30", "21:30"],
  ["7h0", "07:00"],
  [undefined, ""],
])("a boost's end that the cloud writes as %j is shown as %j", (sent, shown) =>
  expect(boostEnd(sent)).toBe(shown),
);

test.each([
  [19.5, "increase", 20.5],
  ["19.5", "decrease", 18.5],
  ["", "increase", undefined],
  [undefined, "decrease", undefined],
] as const)("the setpoint %j after one %s is %j", (setpoint, way, next) =>
  expect(nextSetpoint(setpoint, way)).toBe(next),
);

test("in automatic mode, the mode that the programme has chosen is in force", () => {
  expect(modeInForce({ __th_mode: "auto", __th_auto_mode: "eco" })).toBe("eco");
  expect(modeInForce({ __th_mode: "boost", __th_auto_mode: "eco" })).toBe("boost");
});
