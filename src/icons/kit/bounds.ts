import { add, curved, move, type Point, type Shape, stretch } from "./shape";

interface Bounds {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

function boundsOf(shape: Shape): Bounds {
  const points: Point[] = [];
  for (const { start, segments } of curved(shape)) {
    let from = start;
    points.push(start);
    for (const { curve, to } of segments) {
      if (curve) for (let t = 0.05; t < 1; t += 0.05) points.push(onCurve(from, ...curve, to, t));
      points.push(to);
      from = to;
    }
  }
  const xs = points.map(([x]) => x);
  const ys = points.map(([, y]) => y);
  return { left: Math.min(...xs), top: Math.min(...ys), right: Math.max(...xs), bottom: Math.max(...ys) };
}

function onCurve(a: Point, b: Point, c: Point, d: Point, t: number): Point {
  const s = 1 - t;
  const weights: [Point, number][] = [
    [a, s * s * s],
    [b, 3 * s * s * t],
    [c, 3 * s * t * t],
    [d, t * t * t],
  ];
  return weights.reduce<Point>((sum, [point, weight]) => add(sum, point, weight), [0, 0]);
}

/** The shape, moved and stretched to these edges. */
export function fitted(shape: Shape, left: number, top: number, right: number, bottom: number): Shape {
  const now = boundsOf(shape);
  const sized = stretch(
    shape,
    (right - left) / (now.right - now.left),
    (bottom - top) / (now.bottom - now.top),
    [now.left, now.top],
  );
  return move(sized, left - now.left, top - now.top);
}
