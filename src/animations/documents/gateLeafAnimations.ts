import type { Point } from "@/icons/kit/shape";
import { animation } from "../kit/document";
import { fill, group, outline, pathItem, polygonPath } from "../kit/shapes";
import type { Easing } from "../kit/tracks";

const COLOR = "#6B6E9E";
const SWING = 214;
const swing: Easing = [0.333, 0, 0.443, 1];

// Corners of the left leaf: hinge top and bottom, free edge bottom and top.
const closed: Point[] = [
  [21.125, 12.625],
  [21.25, 71],
  [95.625, 71],
  [95.625, 12.625],
];
const open: Point[] = [
  [21.125, 12.625],
  [21.25, 71],
  [17.251, 77.875],
  [17.125, 16.125],
];

const post: Point[] = [
  [3.463, 12.726],
  [13.463, 12.726],
  [13.463, 71.06],
  [3.463, 71.06],
];

/** One leaf beside its post; the right one is the left one's mirror image and starts later. */
function leaf(name: string, side: "left" | "right", start: number) {
  const corners = (points: Point[]) =>
    polygonPath(side === "left" ? points : points.map(([x, y]): Point => [100 - x, y]));

  return animation({ name, width: 100, height: 80, rate: 25, frames: 250, layerFrames: 253 }, () => [
    {
      name,
      shapes: [
        group(
          pathItem([
            { frame: start, value: corners(closed), ease: swing },
            { frame: start + SWING, value: corners(open) },
          ]),
          outline(COLOR, { width: 4, join: "bevel" }),
          fill(COLOR),
        ),
      ],
    },
    { name: "colonne", shapes: [group(pathItem(corners(post)), outline(COLOR, { width: 5 }))] },
  ]);
}

/** The leaves of a swing gate, moved by their progress: 0 is closed, 1 open. */
export const gateLeafAnimations = { left: leaf("porte 1", "left", 0), right: leaf("porte 2", "right", 36) };
