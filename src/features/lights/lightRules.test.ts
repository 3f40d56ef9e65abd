import { capabilitiesOf } from "./lightRules";

test.each([
  [["ON", "LEVEL", "DIM"], "DIM"],
  [["DIM", "LEVEL", "ON"], "LEVEL"],
  [["ON", "OFF"], ""],
])("a light with %p is dimmed by %p", (names, levelAction) => {
  expect(capabilitiesOf(names.map((name) => ({ name }))).levelAction).toBe(levelAction);
});
