import { paint } from "@/icons/illustrations/colors";
import { block, disc } from "@/icons/kit/ink";
import type { AnimationLayer } from "../kit/document";
import { painted } from "../kit/shapes";
import { placements } from "./cat";
import { type Moves, sampled } from "./moves";
import { scene } from "./scene";
import { homeLayer, knock, measure, postsLayers } from "./scenery";

const LEFT = 30;
const RIGHT = 232;
const WAY = 186;

/** The wall that the leaf slides behind. */
const wall = (): AnimationLayer => ({
  name: "mur",
  shapes: painted([
    [paint.slatePale, block(0, 112, 16, 102), block(246, 112, 89, 102)],
    [paint.slateLight, block(0, 106, 16, 8), block(246, 106, 89, 8)],
  ]),
});

const rail = (): AnimationLayer => ({
  name: "rail",
  shapes: painted([[paint.slate, block(0, 211, 335, 2.5, 1)]]),
});

const leaf = (moves: Moves): AnimationLayer => ({
  name: "vantail",
  position:
    typeof moves === "number"
      ? [moves, 0]
      : sampled(moves).map(({ frame, value }) => ({ frame, value: [value, 0] as const })),
  shapes: painted([
    [paint.slateLight, block(LEFT, 133, RIGHT - LEFT, 70)],
    ...Array.from({ length: 13 }, (_, index) => LEFT + 3 + index * 15.2).flatMap((x) => [
      [paint.navy, block(x, 40, 13.2, 88, 0.6)] as const,
      [paint.white, block(x + 0.8, 40.8, 11.6, 86.4, 0.4)] as const,
    ]),
    [
      paint.slate,
      block(LEFT, 33, RIGHT - LEFT, 7),
      block(LEFT, 127, RIGHT - LEFT, 7),
      block(LEFT, 200, RIGHT - LEFT, 7),
      block(LEFT, 33, 4, 174),
      block(RIGHT - 4, 33, 4, 174),
    ],
    [paint.navy, disc(LEFT + 22, 207, 5), disc(RIGHT - 22, 207, 5)],
    [paint.slateLight, disc(LEFT + 22, 207, 1.8), disc(RIGHT - 22, 207, 1.8)],
  ]),
});

const gate = (phase: number, frames: number, moves: Moves) => [
  ...postsLayers(23, 239, phase, frames),
  wall(),
  leaf(moves),
  rail(),
  homeLayer(),
];

const sliding = (name: string, frames: number, layers: () => AnimationLayer[]) =>
  scene({ name, frames, cat: placements.sliding }, layers);

/** The leaf opens, and its board measures the way. */
export const autoLearnSceneSliding_0 = sliding("Coulissant - phase 0", 330, () => [
  measure(LEFT, RIGHT, 25, 185, 225),
  knock(225, 48, 185),
  ...gate(1, 330, [
    [0, 0],
    [25, 0],
    [185, WAY],
    [225, WAY],
    [320, 0],
  ]),
]);

/** The leaf closes, and its board measures the way back. */
export const autoLearnSceneSliding_1 = sliding("Coulissant - phase 1", 450, () => [
  measure(RIGHT, LEFT, 30, 230, 320),
  knock(38, 48, 230),
  ...gate(2, 450, [
    [0, WAY],
    [30, WAY],
    [230, 0],
    [320, 0],
    [440, WAY],
  ]),
]);

/** The leaf opens and closes as it will every day. */
export const autoLearnSceneSliding_2 = sliding("Coulissant - phase 2", 450, () =>
  gate(3, 450, [
    [0, 0],
    [20, 0],
    [180, WAY],
    [240, WAY],
    [420, 0],
  ]),
);
