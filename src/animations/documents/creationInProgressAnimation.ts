import { backdrop, floor, HEIGHT, WIDTH } from "@/icons/illustrations/canvas";
import { paint } from "@/icons/illustrations/colors";
import { leaves, pot } from "@/icons/illustrations/props/plant";
import * as parts from "@/icons/illustrations/props/robot";
import type { Layer } from "@/icons/kit/document";
import { area, hole, line, solid } from "@/icons/kit/ink";
import { circle, onCircle, type Point, polygon } from "@/icons/kit/shape";
import { type AnimationLayer, animation } from "../kit/document";
import { painted } from "../kit/shapes";
import { type Easing, linear, type Track } from "../kit/tracks";

const LAST = 75;
const TOP = 35;

/** Moves from `rest` to `turned` and back within one loop. */
const sway = <T>(rest: T, turned: T, at: number, there: Easing, back: Easing): Track<T> => [
  { frame: 0, value: rest, ease: there },
  { frame: at, value: turned, ease: back },
  { frame: LAST, value: rest },
];

const lift = ([x, y]: Point, by: number) =>
  sway<Point>([x, y], [x, y - by], TOP, [0.333, 0, 0.437, 1], [0.497, 0, 0.667, 1]);
const armSwing = (from: number, to: number) =>
  sway(from, to, TOP, [0.333, 0, 0.425, 1], [0.504, 0, 0.667, 1]);
const leafSway = (from: number, to: number) => sway(from, to, 40, [0.333, 0, 0.667, 1], [0.795, 0, 0.667, 1]);

/** Eight flat teeth about an open centre, around 0,0. */
function gearWheel(color: string): Layer[] {
  const teeth = Array.from({ length: 8 }, (_, tooth) => tooth * 45).flatMap((middle) => [
    onCircle([0, 0], 17.65, middle - 15),
    onCircle([0, 0], 21.6, middle - 9.5),
    onCircle([0, 0], 21.6, middle + 9.5),
    onCircle([0, 0], 17.65, middle + 15),
  ]);
  return [[color, solid(polygon(teeth, 0.8)), hole(circle(0, 0, 7.7))]];
}

/** `turn` must be a multiple of the angle between two teeth, so that the loop has no seam. */
const gear = (name: string, position: Point, scale: number, turn: number, color: string): AnimationLayer => ({
  name,
  parent: BUBBLE,
  position,
  scale: [scale, scale],
  rotation: [
    { frame: 0, value: 0, ease: linear },
    { frame: LAST, value: turn },
  ],
  shapes: painted(gearWheel(color)),
});

const BUBBLE = "bulle Silhouettes";
const HEAD = "tete robot Silhouettes";
const BODY = "robot Silhouettes";
const UPPER_ARM = "bras droit Silhouettes";

const bubbleOutline =
  "M60 18H139A14 14 0 0 1 153 32V96A14 14 0 0 1 142 109.6L147 124L124 110H60A14 14 0 0 1 46 96V32A14 14 0 0 1 60 18Z";
const bubble = (): Layer[] => [
  [paint.paper, area(bubbleOutline)],
  [paint.navy, line(bubbleOutline, 0, 0.6)],
];

const bodyAnchor: Point = [220.88, 201.975];
const headAnchor: Point = [219, 140];
const antennaAnchor: Point = [219, 82];

const leafLayers = (): AnimationLayer[] => {
  const names = [
    "feuille 1/creation-en-cours Silhouettes",
    "feuille 2/creation-en-cours Silhouettes",
    "Feuille 3/creation-en-cours Silhouettes",
    "feuille 4/creation-en-cours Silhouettes",
    "feuille 5/creation-en-cours Silhouettes",
  ];
  const bases: Point[] = [
    [77.7, 214.4],
    [76.9, 216.1],
    [74.9, 215.3],
    [71.9, 215],
    [71, 214.6],
  ];
  const sways = [leafSway(-3, 0), leafSway(-1, 4), leafSway(-2, 2), leafSway(-1, 4), leafSway(-5, 4)];
  return leaves().map((leaf, index) => ({
    name: names[index] as string,
    anchor: bases[index],
    rotation: sways[index],
    shapes: painted(leaf),
  }));
};

/** A robot beside a plant, with turning gears in its speech bubble: shown while the app creates something. */
export const creationInProgressAnimation = animation(
  { name: "creation-en-cours", width: WIDTH, height: HEIGHT, rate: 25, frames: LAST, layerFrames: 125 },
  () => [
    gear("engrenage 3 Silhouettes", [124.4, 51.4], 46, -90, paint.coral),
    gear("engrenage 2 Silhouettes", [74.8, 56.8], 40, -90, paint.coralLight),
    gear("engrenage Silhouettes", [98.4, 78.6], 100, 90, paint.coral),
    { name: BUBBLE, parent: BODY, shapes: painted(bubble()) },
    {
      name: HEAD,
      parent: BODY,
      anchor: headAnchor,
      position: lift(headAnchor, 5),
      shapes: painted(parts.head()),
    },
    {
      name: "antenne Silhouettes",
      parent: HEAD,
      anchor: antennaAnchor,
      position: lift(antennaAnchor, 2),
      shapes: painted(parts.antenna()),
    },
    { name: BODY, anchor: bodyAnchor, position: lift(bodyAnchor, 12), shapes: painted(parts.body()) },
    {
      name: "bras gauche Silhouettes",
      parent: BODY,
      anchor: [258.5, 170.3],
      rotation: armSwing(3, -2),
      shapes: painted(parts.hangingArm()),
    },
    {
      name: "avant bras droit Silhouettes",
      parent: UPPER_ARM,
      anchor: [150.5, 165.2],
      rotation: armSwing(-5, 2),
      shapes: painted(parts.forearm()),
    },
    {
      name: UPPER_ARM,
      parent: BODY,
      anchor: [182.8, 168.3],
      rotation: armSwing(-4, 2),
      shapes: painted(parts.upperArm()),
    },
    { name: "pot Silhouettes", shapes: painted(pot()) },
    ...leafLayers(),
    { name: "sol Silhouettes", shapes: painted(floor()) },
    { name: "bg Silhouettes", shapes: painted(backdrop()) },
  ],
);
