import { paint } from "@/icons/illustrations/colors";
import type { Point } from "@/icons/kit/shape";
import type { AnimationLayer } from "../kit/document";
import { type Bezier, patch, polygonPath, type ShapeItem } from "../kit/shapes";
import { linear, type Track } from "../kit/tracks";
import { type Moves, sampled } from "./moves";

// A leaf of a swing gate, drawn closed and turned about its hinge away from the viewer.

const TOP = 39.369;
const SLAT_PITCH = 14.992;

export interface Leaf {
  name: string;
  hinge: number;
  /** Left end of the leftmost slat. */
  left: number;
  slats: number;
}

const EYE: Point = [167.5, 140];
const DISTANCE = 420;

/** Returns where a point of the closed leaf appears once the leaf has turned by `degrees`. */
function turned([x, y]: Point, hinge: number, degrees: number): Point {
  const angle = (degrees * Math.PI) / 180;
  const reach = x - hinge;
  const nearness = DISTANCE / (DISTANCE + Math.abs(reach) * Math.sin(angle));
  const seen = hinge + reach * Math.cos(angle);
  return [EYE[0] + (seen - EYE[0]) * nearness, EYE[1] + (y - EYE[1]) * nearness];
}

const box = (left: number, top: number, right: number, bottom: number): Point[] => [
  [left, top],
  [right, top],
  [right, bottom],
  [left, bottom],
];

// The border of a slat as one outline: round the outer edge, then back round the opening. They meet at the top right.
const slatBorder: Point[] = [
  [6.385, -44.086],
  [6.1, 44.2],
  [-6.837, 44.381],
  [-6.7, -43.9],
  [5.875, -43.557],
  [-5.75, -43.1],
  [-5.999, 43.408],
  [5.2, 43.3],
];
const slatFace = box(-6.135, -43.703, 6.135, 43.703);

/** The leaf as its layer's groups, from front to back. */
function leafShapes({ hinge, left, slats }: Leaf, moves: Moves): ShapeItem[] {
  const sheet = (color: string, corners: Point[], origin: Point = [0, 0]) => {
    const at = (degrees: number): Bezier =>
      polygonPath(corners.map(([x, y]) => turned([x + origin[0], y + origin[1]], hinge, degrees)));
    const outline: Track<Bezier> =
      typeof moves === "number"
        ? at(moves)
        : sampled(moves).map(({ frame, value }) => ({ frame, value: at(value), ease: linear }));
    return patch(color, outline, { origin });
  };

  const right = left + SLAT_PITCH * (slats - 1) + 13.222;
  const rail = (top: number, height: number) =>
    sheet(paint.slate, box(left - 0.8, top, right + 0.8, top + height));
  const slat = (index: number) => {
    const x = left + 6.837 + SLAT_PITCH * index;
    return [
      sheet(paint.navy, slatBorder, [x, TOP + 44.086]),
      sheet(paint.white, slatFace, [x - 0.2735, TOP + 44.232]),
    ];
  };
  const middle = (left + right) / 2;
  const latch = hinge < middle ? right - 5 : left + 5;
  const others = Array.from({ length: slats - 1 }, (_, index) => index + 1);

  return [
    sheet(paint.navy, box(latch - 2, 121, latch + 2, 138)),
    rail(33, 7),
    rail(127, 7),
    rail(202, 8),
    sheet(paint.slate, box(middle - 1.5, 134, middle + 1.5, 202)),
    ...[...others, 0].flatMap(slat),
    sheet(paint.slateLight, box(left, 133, right, 203)),
  ];
}

export const leafLayer = (leaf: Leaf, moves: Moves): AnimationLayer => ({
  name: leaf.name,
  shapes: leafShapes(leaf, moves),
});
