import {
  absoluteDuration,
  angleAt,
  arc,
  containedInSquare,
  formatDuration,
  formatDuration2,
  inSquare,
  normalize,
  PI,
  pointAt,
  TAU,
} from "./clockFace";

const center = { x: 100, y: 100 };

test.each([
  ["normalize(0)", TAU, normalize(0)],
  ["normalize(3π)", PI, normalize(3 * PI)],
  ["normalize(-π/2)", 1.5 * PI, normalize(-PI / 2)],
  ["the way from angle 2 to angle 2", 0, absoluteDuration(2, 2)],
  ["the way from angle 6 to angle 1", 1 + TAU - 6, absoluteDuration(6, 1)],
  ["the angle of a point at angle 1.2", 1.2, angleAt(pointAt(1.2, center, 50), center)],
])("%s is %d", (_, expected, angle) => expect(angle).toBeCloseTo(expected));

test.each([
  ["formatDuration(719.5)", "12:00", formatDuration(719.5)],
  ["formatDuration(1440)", "24:00", formatDuration(1440)],
  ["formatDuration2(65)", "1 hr 5 min", formatDuration2(65)],
  ["a long arc to the point 10, 20", "A 151 151 0 1 1 10 20", arc({ x: 10, y: 20 }, 151, true, true)],
])("%s is written %j", (_, expected, text) => expect(text).toBe(expected));

test("a finger hits a knob up to its edges", () => {
  expect(containedInSquare({ x: 110, y: 90 }, center, 20)).toBe(true);
  expect(inSquare({ x: 120, y: 80 }, center)).toBe(true);
  expect(inSquare({ x: 120.5, y: 100 }, center)).toBe(false);
});
