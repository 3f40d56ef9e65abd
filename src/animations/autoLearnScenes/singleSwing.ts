import { paint } from "@/icons/illustrations/colors";
import { block } from "@/icons/kit/ink";
import type { AnimationLayer } from "../kit/document";
import { painted } from "../kit/shapes";
import { type Placement, placements } from "./cat";
import type { Moves } from "./moves";
import { scene } from "./scene";
import { homeLayer, knock, measure, postsLayers } from "./scenery";
import { type Leaf, leafLayer } from "./swingLeaf";

const leaf: Leaf = { name: "vantail", hinge: 60, left: 61.2, slats: 14 };
const OPEN = 80;

/** The garden wall on both sides of the narrower drive. */
const wall = (): AnimationLayer => ({
  name: "murs",
  shapes: painted([
    [paint.slatePale, block(0, 112, 46, 102), block(286, 112, 49, 102)],
    [paint.slateLight, block(0, 106, 46, 8), block(286, 106, 49, 8)],
  ]),
});

const gate = (phase: number, frames: number, moves: Moves) => [
  ...postsLayers(52, 280, phase, frames),
  wall(),
  leafLayer(leaf, moves),
  homeLayer(),
];

const single = (
  phase: number,
  frames: number,
  cat: Placement,
  moves: Moves,
  hints: () => AnimationLayer[] = () => [],
) =>
  scene({ name: `1 battant - phase ${phase}`, frames, cat, generator: "LottieFiles AE 3.4.5" }, () => [
    ...hints(),
    ...gate(phase, frames, moves),
  ]);

/** The motor wakes up: the gate stands closed. */
export const autoLearnSceneSingle_0 = single(0, 300, placements.base, 0);

/** The leaf opens until it meets its side stop. */
export const autoLearnSceneSingle_1 = single(
  1,
  300,
  placements.lowered,
  [
    [0, 0],
    [15, 0],
    [140, OPEN],
    [195, OPEN],
    [290, 0],
  ],
  () => [knock(82, 48, 140)],
);

/** The leaf closes, and its way is measured. */
export const autoLearnSceneSingle_2 = single(
  2,
  299,
  placements.lowered,
  [
    [0, OPEN],
    [15, OPEN],
    [140, 0],
    [195, 0],
    [290, OPEN],
  ],
  () => [measure(60, 272, 15, 140, 195)],
);

/** The leaf opens and closes as it will every day. */
export const autoLearnSceneSingle_3 = single(3, 600, placements.lowered, [
  [0, 0],
  [30, 0],
  [210, OPEN],
  [330, OPEN],
  [520, 0],
]);
