import { placements } from "./cat";
import type { Moves } from "./moves";
import { scene } from "./scene";
import { homeLayer, knock, measure, postsLayers } from "./scenery";
import { type Leaf, leafLayer } from "./swingLeaf";

const left: Leaf = { name: "vantail gauche", hinge: 16.5, left: 17.6, slats: 10 };
const right: Leaf = { name: "vantail droit", hinge: 318.5, left: 169.254, slats: 10 };
const OPEN = 82;

const gate = (lights: number, frames: number, leftMoves: Moves, rightMoves: Moves) => [
  ...postsLayers(9, 326, lights, frames),
  leafLayer(left, leftMoves),
  leafLayer(right, rightMoves),
  homeLayer(),
];

/** The motors wake up: the gate stands closed. */
export const autoLearnSceneDouble_0 = scene({ name: "phase 0", frames: 450, cat: placements.base }, () =>
  gate(0, 450, 0, 0),
);

/** One leaf after the other opens until it meets its side stop. */
export const autoLearnSceneDouble_1 = scene({ name: "phase 1", frames: 450, cat: placements.lowered }, () => [
  knock(300, 50, 140),
  knock(35, 50, 260),
  ...gate(
    1,
    450,
    [
      [0, 0],
      [140, 0],
      [260, OPEN],
      [340, OPEN],
      [440, 0],
    ],
    [
      [0, 0],
      [20, 0],
      [140, OPEN],
      [340, OPEN],
      [440, 0],
    ],
  ),
]);

/** One leaf after the other closes, and its way is measured. */
export const autoLearnSceneDouble_2 = scene({ name: "phase 2", frames: 450, cat: placements.lowered }, () => [
  measure(17, 166, 20, 140, 340),
  measure(318, 169, 140, 260, 340),
  ...gate(
    2,
    450,
    [
      [0, OPEN],
      [20, OPEN],
      [140, 0],
      [340, 0],
      [440, OPEN],
    ],
    [
      [0, OPEN],
      [140, OPEN],
      [260, 0],
      [340, 0],
      [440, OPEN],
    ],
  ),
]);

/** Both leaves open and close together, as they will every day. */
export const autoLearnSceneDouble_3 = scene({ name: "phase 3", frames: 600, cat: placements.lowered }, () =>
  gate(
    3,
    600,
    [
      [0, 0],
      [50, 0],
      [230, OPEN],
      [320, OPEN],
      [500, 0],
    ],
    [
      [0, 0],
      [20, 0],
      [200, OPEN],
      [350, OPEN],
      [530, 0],
    ],
  ),
);
