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
  [normalize(0), TAU],
  [normalize(3 * PI), PI],
  [normalize(-PI / 2), 1.5 * PI],
  [absoluteDuration(2, 2), 0],
  [absoluteDuration(6, 1), 1 + TAU - 6],
  [angleAt(pointAt(1.2, center, 50), center), 1.2],
])("angle %d is %d", (angle, expected) => expect(angle).toBeCloseTo(expected));

test.each([
  [formatDuration(719.5), "12:00"],
  [formatDuration(1440), "24:00"],
  [formatDuration2(65), "1 hr 5 min"],
  [arc({ x: 10, y: 20 }, 151, true, true), "A 151 151 0 1 1 10 20"],
])("%s", (text, expected) => expect(text).toBe(expected));

test("a finger hits a knob up to its edges", () => {
  expect(containedInSquare({ x: 110, y: 90 }, center, 20)).toBe(true);
  expect(inSquare({ x: 120, y: 80 }, center)).toBe(true);
  expect(inSquare({ x: 120.5, y: 100 }, center)).toBe(false);
});
