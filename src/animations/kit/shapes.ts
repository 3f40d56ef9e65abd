import type { Layer } from "@/icons/kit/document";
import { type Contour, curved, minus, type Point, type Shape } from "@/icons/kit/shape";
import { isMoving, property, type Track } from "./tracks";

/**
 * A line in an animation document: `c` says whether it is closed, `v` holds its corners, `i` and `o` the handles before
 * and after each corner.
 */
export interface Bezier {
  c: boolean;
  v: Point[];
  i: Point[];
  o: Point[];
}

export type ShapeItem = { ty: string } & Record<string, unknown>;

const same = (a: Point | undefined, b: Point | undefined) =>
  !!a && !!b && Math.hypot(a[0] - b[0], a[1] - b[1]) < 0.01;

const rounded = ([x, y]: Point): Point => [Math.round(x * 100) / 100, Math.round(y * 100) / 100];

export function bezier(contour: Contour): Bezier {
  const v: Point[] = [contour.start];
  const i: Point[] = [[0, 0]];
  const o: Point[] = [[0, 0]];
  for (const { to, curve } of curved([contour])[0]?.segments ?? []) {
    const from = v[v.length - 1] as Point;
    if (curve) o[o.length - 1] = minus(curve[0], from);
    v.push(to);
    i.push(curve ? minus(curve[1], to) : [0, 0]);
    o.push([0, 0]);
  }
  if (contour.closed && v.length > 2 && same(v[0], v[v.length - 1])) {
    i[0] = i[i.length - 1] as Point;
    for (const list of [v, i, o]) list.pop();
  }
  return { c: contour.closed, v: v.map(rounded), i: i.map(rounded), o: o.map(rounded) };
}

export const polygonPath = (corners: Point[]): Bezier => ({
  c: true,
  v: corners,
  i: corners.map(() => [0, 0]),
  o: corners.map(() => [0, 0]),
});

export const pathItem = (path: Track<Bezier>): ShapeItem => ({
  ind: 0,
  ty: "sh",
  ix: 1,
  ks: property(path, 2),
  nm: "Tracé 1",
  mn: "ADBE Vector Shape - Group",
  hd: false,
});

/** "#2D5EED" as an animation document's shares of red, green, blue and opacity. */
function colorOf(hex: string): number[] {
  const value = Number.parseInt(hex.slice(1), 16);
  return [(value >> 16) & 255, (value >> 8) & 255, value & 255].map((part) => part / 255).concat(1);
}

export const fill = (color: string, opacity: Track<number> = 100): ShapeItem => ({
  ty: "fl",
  c: property(colorOf(color), 4),
  o: property(opacity, 5),
  r: 1,
  bm: 0,
  nm: "Fond 1",
  mn: "ADBE Vector Graphic - Fill",
  hd: false,
});

interface Pen {
  width: Track<number>;
  opacity?: Track<number>;
  cap?: "butt" | "round";
  join?: "miter" | "round" | "bevel";
}

export const outline = (
  color: string,
  { width, opacity = 100, cap = "round", join = "round" }: Pen,
): ShapeItem => ({
  ty: "st",
  c: property(colorOf(color)),
  o: property(opacity),
  w: property(width),
  lc: cap === "butt" ? 1 : 2,
  lj: { miter: 1, round: 2, bevel: 3 }[join],
  ml: 4,
});

/** Shortens the lines before it in the group to the part between `from` and `to`, in percent of their length. */
export const trim = (from: Track<number>, to: Track<number>): ShapeItem => ({
  ty: "tm",
  s: property(from),
  e: property(to),
  o: property(0),
  m: 1,
});

interface Placement {
  name?: string;
  /** Where the group's 0,0 lies in its layer. */
  origin?: Point;
  opacity?: number;
}

/** A group of shapes in a layer. `layersOf` numbers it, and names it if it has no name. */
const placedGroup = (
  { name, origin = [0, 0], opacity = 100 }: Placement,
  ...items: ShapeItem[]
): ShapeItem => ({
  ty: "gr",
  it: [
    ...items,
    {
      ty: "tr",
      p: property(origin, 2),
      a: property([0, 0], 1),
      s: property([100, 100], 3),
      r: property(0, 6),
      o: property(opacity, 7),
      sk: property(0, 4),
      sa: property(0, 5),
      nm: "Transformer ",
    },
  ],
  nm: name,
  np: items.length,
  cix: 2,
  bm: 0,
  mn: "ADBE Vector Group",
  hd: false,
});

export const group = (...items: ShapeItem[]) => placedGroup({}, ...items);

const around = (origin: Point, { c, v, i, o }: Bezier): Bezier => ({
  i,
  o,
  v: v.map((point) => minus(point, origin)),
  c,
});

/** One area of one colour, its outline given in the layer's coordinates. */
export function patch(color: string, outline: Track<Bezier>, placement: Placement = {}): ShapeItem {
  const { origin = [0, 0] } = placement;
  const path = isMoving(outline)
    ? outline.map((key) => ({ ...key, value: around(origin, key.value) }))
    : around(origin, outline);
  return placedGroup(placement, pathItem(path), fill(color));
}

const contours = (shape: Shape) => shape.map((contour) => pathItem(bezier(contour)));

export const lines = (shape: Shape, ...style: ShapeItem[]) => group(...contours(shape), ...style);

/** The icon kit's coloured layers in reverse: animations draw the first layer in front, icons the last. */
export const painted = (layers: readonly Layer[]): ShapeItem[] =>
  layers.map(([color = "#000000", ...parts]) => group(...contours(parts.flat()), fill(color))).reverse();
