import { path } from "./path";
import {
  add,
  arc,
  areaOf,
  type Contour,
  circle,
  lastOf,
  lengthOf,
  minus,
  onCircle,
  type Point,
  rectangle,
  reversed,
  type Segment,
  type Shape,
  unit,
} from "./shape";

/** The usual width of the icons' lines, in a box of 48 by 48. */
export const WEIGHT = 3;

// Every inked contour runs clockwise and every hole the other way, so that overlapping pieces of one
// drawing merge into one area under the non-zero rule.
const clockwise = (contour: Contour) => (areaOf(contour) < 0 ? reversed(contour) : contour);
const counterClockwise = (contour: Contour) => (areaOf(contour) > 0 ? reversed(contour) : contour);

export const solid = (shape: Shape): Shape => shape.map(clockwise);

/** Cuts the shape out of the solid that it lies in; it must lie wholly inside, clear of any line. */
export const hole = (shape: Shape): Shape => shape.map(counterClockwise);

/** The area that a pen of this weight leaves along a shape, with round ends and joins. */
export function stroke(shape: Shape, weight = WEIGHT): Shape {
  const half = weight / 2;
  return shape.flatMap((contour) => {
    const runs = smoothRuns(contour);
    const [only] = runs;
    if (!only) return [];
    if (!contour.closed || runs.length > 1 || !isSmoothLoop(only))
      return runs.map((run) => ribbon(run, half));
    const [one, other] = [offset(only, half), offset(only, -half)];
    const [outer, inner] = Math.abs(areaOf(one)) > Math.abs(areaOf(other)) ? [one, other] : [other, one];
    return [clockwise(outer), counterClockwise(inner)];
  });
}

/** The direction of a segment at its start or at its end. */
function heading(from: Point, { to, arc, curve }: Segment, at: "start" | "end"): Point {
  const point = at === "start" ? from : to;
  if (arc) {
    const [x, y] = unit(minus(point, arc.center));
    return arc.clockwise ? [-y, x] : [y, -x];
  }
  if (!curve) return unit(minus(to, from));
  const handle = at === "start" ? curve[0] : curve[1];
  if (lengthOf(minus(handle, point)) < 1e-3) return unit(minus(to, from));
  return at === "start" ? unit(minus(handle, from)) : unit(minus(to, handle));
}

const sameWay = (a: Point, b: Point) => a[0] * b[0] + a[1] * b[1] > 0.995;

/** Cuts a contour into smooth pieces, at its corners. */
function smoothRuns({ start, segments, closed }: Contour): Contour[] {
  const runs: Contour[] = [];
  let from = start;
  let way: Point | undefined;
  for (const segment of segments) {
    if (!segment.arc && !segment.curve && lengthOf(minus(segment.to, from)) < 1e-3) continue;
    if (way && sameWay(way, heading(from, segment, "start"))) lastOf(runs).segments.push(segment);
    else runs.push({ start: from, segments: [segment], closed: false });
    way = heading(from, segment, "end");
    from = segment.to;
  }
  const [first] = runs;
  if (closed && way && first && runs.length > 1) {
    if (sameWay(way, heading(first.start, first.segments[0] as Segment, "start"))) {
      lastOf(runs).segments.push(...first.segments);
      runs.shift();
    }
  }
  return runs;
}

function isSmoothLoop({ start, segments }: Contour): boolean {
  const before = segments.length > 1 ? (segments[segments.length - 2] as Segment).to : start;
  return sameWay(heading(before, lastOf(segments), "end"), heading(start, segments[0] as Segment, "start"));
}

/** The line beside a smooth run, at a distance of `by`: to the run's left if `by` is positive. */
function offset({ start, segments, closed }: Contour, by: number): Contour {
  const beside = (point: Point, [dx, dy]: Point): Point => [point[0] + dy * by, point[1] - dx * by];
  const moved: Segment[] = [];
  let from = start;
  for (const whole of segments) {
    for (const segment of whole.curve ? splitCurve(from, whole) : [whole]) {
      const to = beside(segment.to, heading(from, segment, "end"));
      const { arc, curve } = segment;
      if (arc) {
        const radius = arc.radius + (arc.clockwise ? by : -by);
        moved.push(radius > 0.05 ? { to, arc: { ...arc, radius } } : { to });
      } else if (curve) {
        const begin = beside(from, heading(from, segment, "start"));
        const ratio = lengthOf(minus(to, begin)) / (lengthOf(minus(segment.to, from)) || 1);
        moved.push({
          to,
          curve: [add(begin, minus(curve[0], from), ratio), add(to, minus(curve[1], segment.to), ratio)],
        });
      } else moved.push({ to });
      from = segment.to;
    }
  }
  return { start: beside(start, heading(start, segments[0] as Segment, "start")), segments: moved, closed };
}

const between = (a: Point, b: Point): Point => [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2];

/** Halves a curve until each piece bends evenly enough for `offset`, which shifts only its ends and handles. */
function splitCurve(from: Point, segment: Segment, depth = 0): Segment[] {
  if (!segment.curve) return [segment];
  const { to } = segment;
  const [c1, c2] = segment.curve;
  const [a, b] = [heading(from, segment, "start"), heading(from, segment, "end")];
  const chord = unit(minus(to, from));
  const uneven = Math.abs(a[0] * chord[1] - a[1] * chord[0] - (chord[0] * b[1] - chord[1] * b[0]));
  if (depth === 3 || (uneven < 0.1 && a[0] * b[0] + a[1] * b[1] > -0.01)) return [segment];

  const [p, middle, s] = [between(from, c1), between(c1, c2), between(c2, to)];
  const [q, r] = [between(p, middle), between(middle, s)];
  const half = between(q, r);
  return [
    ...splitCurve(from, { curve: [p, q], to: half }, depth + 1),
    ...splitCurve(half, { curve: [r, s], to }, depth + 1),
  ];
}

/** The outline of a line along a run: its two sides, joined by round ends. */
function ribbon(run: Contour, half: number): Contour {
  const there = offset(run, half);
  const back = reversed(offset(run, -half));
  const end = (center: Point, to: Point): Segment => ({ to, arc: { center, radius: half, clockwise: true } });
  return clockwise({
    start: there.start,
    segments: [
      ...there.segments,
      end(lastOf(run.segments).to, back.start),
      ...back.segments,
      end(run.start, there.start),
    ],
    closed: true,
  });
}

/** A line along SVG path data; a radius rounds its corners. */
export const line = (data: string, radius = 0, weight = WEIGHT) => stroke(path(data, radius), weight);
/** A solid area inside SVG path data. */
export const area = (data: string, radius = 0) => solid(path(data, radius));

export const disc = (cx: number, cy: number, radius: number) => circle(cx, cy, radius);
export const ring = (cx: number, cy: number, radius: number, weight = WEIGHT) =>
  stroke(circle(cx, cy, radius), weight);
export const arcLine = (cx: number, cy: number, radius: number, from: number, to: number, weight = WEIGHT) =>
  stroke(arc(cx, cy, radius, from, to), weight);
/** A piece of the line from a centre outwards, between two distances; 0 degrees to the right, growing clockwise. */
export const ray = (center: Point, from: number, to: number, degrees: number, weight = WEIGHT) =>
  stroke(
    [
      {
        start: onCircle(center, from, degrees),
        segments: [{ to: onCircle(center, to, degrees) }],
        closed: false,
      },
    ],
    weight,
  );
export const block = (x: number, y: number, width: number, height: number, radius = 0) =>
  rectangle(x, y, width, height, radius);
export const frame = (x: number, y: number, width: number, height: number, radius = 0, weight = WEIGHT) =>
  stroke(rectangle(x, y, width, height, radius), weight);
