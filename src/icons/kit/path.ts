import {
  add,
  type Contour,
  lengthOf,
  minus,
  type Point,
  roundCorners,
  type Segment,
  type Shape,
} from "./shape";

/** Reads SVG path data; arcs must be circular. A radius rounds the corners between straight segments. */
export function path(data: string, radius = 0): Shape {
  const shape: Shape = [];
  let here: Point = [0, 0];
  let contour: Contour = { start: here, segments: [], closed: false };

  const draw = (segment: Segment) => {
    contour.segments.push(segment);
    here = segment.to;
  };

  for (const [, command = "", numbers = ""] of data.matchAll(/([A-Z])([^A-Z]*)/g)) {
    const values = (numbers.match(/-?\d*\.?\d+(e-?\d+)?/g) ?? []).map(Number);
    let next = 0;
    const value = () => values[next++] as number;
    const point = (): Point => [value(), value()];

    if (command === "Z") {
      if (lengthOf(minus(here, contour.start)) > 0.01) draw({ to: contour.start });
      contour.closed = true;
      continue;
    }
    if (command === "M") {
      here = point();
      contour = { start: here, segments: [], closed: false };
      shape.push(contour);
      continue;
    }
    while (next < values.length) {
      if (command === "L") draw({ to: point() });
      else if (command === "H") draw({ to: [value(), here[1]] });
      else if (command === "V") draw({ to: [here[0], value()] });
      else if (command === "C") {
        const curve = [point(), point()] as const;
        draw({ curve, to: point() });
      } else if (command === "A") {
        const [r, , , large, clockwise] = [value(), value(), value(), value(), value()];
        for (const segment of arcTo(here, r, !!large, !!clockwise, point())) draw(segment);
      } else throw new Error(`Path command ${command} is not drawn here`);
    }
  }
  return radius ? shape.map((each) => roundCorners(each, radius)) : shape;
}

function arcTo(from: Point, radius: number, large: boolean, clockwise: boolean, to: Point): Segment[] {
  const chord = minus(to, from);
  const half = lengthOf(chord) / 2;
  const r = Math.max(radius, half);
  const rise = Math.sqrt(r * r - half * half) * (large === clockwise ? -1 : 1);
  const center = add(add(from, chord, 0.5), [-chord[1], chord[0]], rise / (2 * half));
  const arc = { center, radius: r, clockwise };
  if (!large) return [{ to, arc }];
  // An arc of more than half a turn is split at the point farthest from the chord.
  return [
    { to: add(center, unitAway(center, from, to), r), arc },
    { to, arc },
  ];
}

function unitAway(center: Point, from: Point, to: Point): Point {
  const away = minus(center, add(from, minus(to, from), 0.5));
  const length = lengthOf(away);
  return length > 1e-6 ? [away[0] / length, away[1] / length] : [0, -1];
}

const round = (value: number) => String(Math.round(value * 100) / 100);
const write = (point: Point) => `${round(point[0])} ${round(point[1])}`;

export function pathData(shape: Shape): string {
  let data = "";
  for (const { start, segments } of shape) {
    data += `M${write(start)}`;
    for (const { to, arc, curve } of segments) {
      if (arc) data += `A${round(arc.radius)} ${round(arc.radius)} 0 0 ${arc.clockwise ? 1 : 0} ${write(to)}`;
      else if (curve) data += `C${write(curve[0])} ${write(curve[1])} ${write(to)}`;
      else data += `L${write(to)}`;
    }
    data += "Z";
  }
  return data;
}
