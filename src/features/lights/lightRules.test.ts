import { capabilitiesOf } from "./lightRules";

test.each([
  [["ON", "LEVEL", "DIM"], "DIM"],
  [["DIM", "LEVEL", "ON"], "LEVEL"],
  [["ON", "OFF"], ""],
])("a light with the commands %j is dimmed by %j", (names, levelAction) => {
  expect(capabilitiesOf(names.map((name) => ({ name }))).levelAction).toBe(levelAction);
});
