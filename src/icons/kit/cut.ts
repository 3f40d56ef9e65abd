import { line, WEIGHT } from "./ink";
import { add, curved, minus, type Point, type Shape, unit } from "./shape";

const STEPS = 8;

function flattened({ start, segments }: Shape[number]): Point[] {
  const points = [start];
  let from = start;
  for (const { curve, to } of segments) {
    for (let step = 1; curve && step < STEPS; step++) {
      const t = step / STEPS;
      const mix = (a: Point, b: Point) => add(a, minus(b, a), t);
      const [p, q, r] = [mix(from, curve[0]), mix(...curve), mix(curve[1], to)];
      points.push(mix(mix(p, q), mix(q, r)));
    }
    points.push(to);
    from = to;
  }
  return points;
}

/**
 * The part of a shape on one side of a line. The line runs through `on`, and its normal points to the side that is
 * kept.
 */
function sideOf(shape: Shape, on: Point, [nx, ny]: Point): Shape {
  const height = ([x, y]: Point) => (x - on[0]) * nx + (y - on[1]) * ny;
  return curved(shape).flatMap((contour) => {
    const points = flattened(contour);
    const kept: Point[] = [];
    points.forEach((point, index) => {
      const before = points[(index || points.length) - 1] as Point;
      const [a, b] = [height(before), height(point)];
      if (a < 0 !== b < 0) kept.push(add(before, minus(point, before), a / (a - b)));
      if (b >= 0) kept.push(point);
    });
    const [start, ...rest] = kept;
    return start && rest.length > 1 ? [{ start, segments: rest.map((to) => ({ to })), closed: true }] : [];
  });
}

/** A drawing struck out by a line, with a gap on both sides of it. */
export function struckOut(shape: Shape, from: Point, to: Point, weight = WEIGHT): Shape {
  const [dx, dy] = unit(minus(to, from));
  const gap = weight * 1.15;
  return [
    ...sideOf(shape, add(from, [dy, -dx], gap), [dy, -dx]),
    ...sideOf(shape, add(from, [-dy, dx], gap), [-dy, dx]),
    ...line(`M${from.join(" ")}L${to.join(" ")}`, 0, weight),
  ];
}
