export type Point = readonly [x: number, y: number];

interface Arc {
  center: Point;
  radius: number;
  /** As seen on screen. */
  clockwise: boolean;
}

/** A straight segment, an arc of a circle of at most half a turn, or a Bézier curve with two handles. */
export interface Segment {
  to: Point;
  arc?: Arc;
  curve?: readonly [Point, Point];
}

export interface Contour {
  start: Point;
  segments: Segment[];
  closed: boolean;
}

export type Shape = Contour[];

export const add = (a: Point, b: Point, by = 1): Point => [a[0] + b[0] * by, a[1] + b[1] * by];
export const minus = (a: Point, b: Point): Point => [a[0] - b[0], a[1] - b[1]];
export const lengthOf = (v: Point) => Math.hypot(v[0], v[1]);
export const unit = (v: Point): Point => {
  const length = lengthOf(v) || 1;
  return [v[0] / length, v[1] / length];
};
export const lastOf = <T>(list: readonly T[]) => list[list.length - 1] as T;

/** The point on a circle at this angle in degrees, 0 to the right and growing clockwise. */
export function onCircle(center: Point, radius: number, degrees: number): Point {
  const angle = (degrees * Math.PI) / 180;
  return [center[0] + radius * Math.cos(angle), center[1] + radius * Math.sin(angle)];
}

/** Segments along a circle, clockwise for a positive sweep. */
function arcSegments(center: Point, radius: number, from: number, sweep: number): Segment[] {
  const count = Math.ceil(Math.abs(sweep) / 180 - 1e-6) || 1;
  const segments: Segment[] = [];
  for (let index = 1; index <= count; index++) {
    const to = onCircle(center, radius, from + (sweep / count) * index);
    segments.push({ to, arc: { center, radius, clockwise: sweep > 0 } });
  }
  return segments;
}

export function arc(cx: number, cy: number, radius: number, from: number, to: number): Shape {
  const center: Point = [cx, cy];
  return [
    {
      start: onCircle(center, radius, from),
      segments: arcSegments(center, radius, from, to - from),
      closed: false,
    },
  ];
}

export function circle(cx: number, cy: number, radius: number): Shape {
  return [{ start: [cx + radius, cy], segments: arcSegments([cx, cy], radius, 0, 360), closed: true }];
}

/** A closed polygon with rounded corners. */
export function polygon(points: Point[], radius = 0): Shape {
  const [start = [0, 0], ...rest] = points;
  const segments = [...rest, start].map((to) => ({ to }));
  return [roundCorners({ start, segments, closed: true }, radius)];
}

export function rectangle(x: number, y: number, width: number, height: number, radius = 0): Shape {
  const [right, bottom] = [x + width, y + height];
  const corners: Point[] = [
    [x, y],
    [right, y],
    [right, bottom],
    [x, bottom],
  ];
  return polygon(corners, radius);
}

/** Rounds each corner between two straight segments, as far as their lengths allow. */
export function roundCorners(contour: Contour, radius: number): Contour {
  if (!radius) return contour;
  const { start, segments, closed } = contour;
  const isStraight = ({ arc, curve }: Segment) => !arc && !curve;

  const corner = (index: number) => {
    const segment = segments[index] as Segment;
    const next = segments[index + 1] ?? (closed ? segments[0] : undefined);
    if (!next || !isStraight(segment) || !isStraight(next)) return undefined;
    const here = segment.to;
    const back = minus(index ? (segments[index - 1] as Segment).to : start, here);
    const ahead = minus(next.to, here);
    const [u, v] = [unit(back), unit(ahead)];
    const half = Math.acos(Math.max(-1, Math.min(1, u[0] * v[0] + u[1] * v[1]))) / 2;
    if (half > Math.PI / 2 - 0.01) return undefined;
    const cut = Math.min(radius / Math.tan(half), lengthOf(back) / 2, lengthOf(ahead) / 2);
    const middle = unit(add(u, v));
    const arc = {
      center: add(here, middle, cut / Math.cos(half)),
      radius: cut * Math.tan(half),
      clockwise: u[0] * v[1] - u[1] * v[0] < 0,
    };
    return { enter: add(here, u, cut), leave: { to: add(here, v, cut), arc } };
  };

  const turned: Segment[] = [];
  segments.forEach((segment, index) => {
    const turn = corner(index);
    if (turn) turned.push({ to: turn.enter }, turn.leave);
    else turned.push(segment);
  });
  const seam = closed && corner(segments.length - 1);
  return { start: seam ? seam.leave.to : start, segments: turned, closed };
}

/**
 * Moves every point by `to`, which may turn, mirror or scale the shape. Only a `curved` shape may be stretched, because
 * arcs have to stay circular.
 */
function place(shape: Shape, to: (point: Point) => Point, size = 1, mirrored = false): Shape {
  return shape.map(({ start, segments, closed }) => ({
    start: to(start),
    segments: segments.map((segment) => {
      const { arc, curve } = segment;
      const placed: Segment = { to: to(segment.to) };
      if (curve) placed.curve = [to(curve[0]), to(curve[1])];
      if (arc) {
        placed.arc = {
          center: to(arc.center),
          radius: arc.radius * size,
          clockwise: arc.clockwise !== mirrored,
        };
      }
      return placed;
    }),
    closed,
  }));
}

export const move = (shape: Shape, dx: number, dy: number) => place(shape, ([x, y]) => [x + dx, y + dy]);

export const scale = (shape: Shape, by: number, [cx, cy]: Point = [24, 24]) =>
  place(shape, ([x, y]) => [cx + (x - cx) * by, cy + (y - cy) * by], by);

export const stretch = (shape: Shape, across: number, down: number, [cx, cy]: Point = [24, 24]) =>
  place(curved(shape), ([x, y]) => [cx + (x - cx) * across, cy + (y - cy) * down]);

/** Turns clockwise on screen. */
export function turn(shape: Shape, degrees: number, [cx, cy]: Point = [24, 24]): Shape {
  const [sin, cos] = [Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)];
  return place(shape, ([x, y]) => [
    cx + (x - cx) * cos - (y - cy) * sin,
    cy + (x - cx) * sin + (y - cy) * cos,
  ]);
}

/** The mirror image, left for right. Contours keep their direction, so that holes stay holes. */
export const mirror = (shape: Shape, axis = 24): Shape =>
  place(shape, ([x, y]) => [2 * axis - x, y], 1, true).map(reversed);

/** A shape repeated around a centre. */
export function around(count: number, shape: Shape, center?: Point, from = 0): Shape {
  const all: Shape = [];
  for (let index = 0; index < count; index++) all.push(...turn(shape, from + (360 / count) * index, center));
  return all;
}

export function reversed({ start, segments, closed }: Contour): Contour {
  const back: Segment[] = [];
  for (let index = segments.length - 1; index >= 0; index--) {
    const { arc, curve } = segments[index] as Segment;
    const segment: Segment = { to: index ? (segments[index - 1] as Segment).to : start };
    if (arc) segment.arc = { ...arc, clockwise: !arc.clockwise };
    if (curve) segment.curve = [curve[1], curve[0]];
    back.push(segment);
  }
  return { start: segments.length ? lastOf(segments).to : start, segments: back, closed };
}

const angleAt = ([cx, cy]: Point, [x, y]: Point) => Math.atan2(y - cy, x - cx);

/** The angle in radians that an arc covers, positive. */
function sweepOf(from: Point, to: Point, { center, clockwise }: Arc): number {
  const sweep = (angleAt(center, to) - angleAt(center, from)) * (clockwise ? 1 : -1);
  return sweep < -1e-6 ? sweep + 2 * Math.PI : sweep;
}

/** The same shape with its arcs as curves, for callers that can't draw arcs. */
export function curved(shape: Shape): Shape {
  return shape.map((contour) => {
    let from = contour.start;
    const segments = contour.segments.flatMap((segment) => {
      const begin = from;
      from = segment.to;
      return segment.arc ? arcAsCurves(begin, segment.to, segment.arc) : [segment];
    });
    return { ...contour, segments };
  });
}

function arcAsCurves(from: Point, to: Point, arc: Arc): Segment[] {
  const { center, radius, clockwise } = arc;
  const sweep = sweepOf(from, to, arc);
  const count = Math.ceil(sweep / (Math.PI / 2) - 1e-6) || 1;
  const step = (sweep / count) * (clockwise ? 1 : -1);
  const reach = (4 / 3) * Math.tan(step / 4) * radius;
  const begin = angleAt(center, from);
  const tangent = (angle: number): Point => [-Math.sin(angle), Math.cos(angle)];
  const at = (angle: number): Point => add(center, [Math.cos(angle), Math.sin(angle)], radius);
  return Array.from({ length: count }, (_, index) => {
    const [a, b] = [begin + index * step, begin + (index + 1) * step];
    return { to: at(b), curve: [add(at(a), tangent(a), reach), add(at(b), tangent(b), -reach)] as const };
  });
}

/** The area inside a contour: positive if it is drawn clockwise on screen, otherwise negative. */
export function areaOf({ start, segments }: Contour): number {
  let area = 0;
  let from = start;
  const step = (to: Point) => {
    area += from[0] * to[1] - to[0] * from[1];
    from = to;
  };
  for (const { to, arc, curve } of segments) {
    if (arc) {
      const sweep = sweepOf(from, to, arc);
      area += (arc.clockwise ? 1 : -1) * arc.radius * arc.radius * (sweep - Math.sin(sweep));
    }
    if (curve) curve.forEach(step);
    step(to);
  }
  step(start);
  return area / 2;
}
