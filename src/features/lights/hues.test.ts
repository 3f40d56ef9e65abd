import { angleOfHue, angleOfPoint, colorOfHue, hueAtAngle, hueOfColor } from "./hues";

test.each([
  ["right", "#ff0000", 0],
  ["top", "#80ff00", -Math.PI / 2],
  ["left", "#00ffff", Math.PI],
  ["bottom", "#8000ff", Math.PI / 2],
])("the colour wheel's %s is %s", (_, color, angle) => {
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
  "the cursor stands at the hue of %s",
  (color) => {
    expect(hueAtAngle(angleOfHue(hueOfColor(color)))).toBeCloseTo(hueOfColor(color));
  },
);

test.each(["#808080", "not set", ""])("%p has no hue, and counts as red", (color) => {
  expect(hueOfColor(color)).toBe(0);
});
