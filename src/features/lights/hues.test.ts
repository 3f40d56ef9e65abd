import { angleOfHue, angleOfPoint, colorOfHue, hueAtAngle, hueOfColor } from "./hues";

test.each([
  ["the right", 0, "#ff0000"],
  ["the top", -Math.PI / 2, "#80ff00"],
  ["the left", Math.PI, "#00ffff"],
  ["the bottom", Math.PI / 2, "#8000ff"],
])("%s of the wheel has its hue", (_, angle, color) => {
  expect(colorOfHue(Math.round(hueAtAngle(angle)))).toBe(color);
});

test.each([
  [100, 0, 360],
  [100, -50, 30],
  [0, -66, 90],
  [-100, -50, 150],
  [-66, 0, 180],
  [-50, 100, 240],
])("a finger at %d, %d from the centre picks hue %d", (x, y, hue) => {
  expect(hueAtAngle(angleOfPoint(x, y))).toBeCloseTo(hue);
});

test.each(["#0000FF", "#FFD27F", "#D27FFF", "#12ab34", "#00ffff"])(
  "the cursor finds the hue of %s",
  (color) => {
    expect(hueAtAngle(angleOfHue(hueOfColor(color)))).toBeCloseTo(hueOfColor(color));
  },
);

test.each(["#808080", "not set", ""])("%p has no hue and stands with red", (color) => {
  expect(hueOfColor(color)).toBe(0);
});
