import { path } from "@/icons/kit/path";
import { move, type Point } from "@/icons/kit/shape";
import { animation, layersOf, picture } from "../kit/document";
import { fill, lines } from "../kit/shapes";
import { swipeBar } from "./pictures/swipeBar";

const FRAMES = 42;
const START: Point = [419.89, 912.463];
const END: Point = [858.89, 912.463];

// Index finger raised, thumb out, the others folded; the arm comes in from the lower left.
const hand = () =>
  move(
    path(
      "M22 -62.6A12.2 12.2 0 0 1 46.4 -62.6V6C52 -4 62 -14 75 -14C87 -14 94 -2 87 7C76 20 70 30 65 44C57 66 40 81.5 12 81.5H-38C-52 81.5 -60 74 -72 74L-99 81A6 6 0 0 1 -105.8 75V36A6 6 0 0 1 -101 30L-74 25C-66 23 -62 18 -60 10C-57 -4 -40 -6 -34 4C-33 -12 -10 -15 -6 -1C-5 -15 14 -20 22 -8Z",
    ),
    112.756,
    81.756,
  );

/** A hand that slides along a bar to the right and fades: the card can be swiped away. */
export const notificationHintAnimation = animation(
  {
    name: "Comp 1",
    width: 1080,
    height: 900,
    rate: 29.97,
    frames: FRAMES,
    assets: [
      picture("image_0", 45, 502, swipeBar),
      {
        id: "comp_0",
        layers: layersOf(
          [
            {
              name: "hand",
              anchor: [110.83, 82.597],
              position: [
                { frame: 0, value: START, ease: [0.468, 0, 0, 1] },
                { frame: 30, value: END },
              ],
              opacity: [
                { frame: 30, value: 100, ease: [0.333, 0, 0, 1] },
                { frame: 41, value: 0 },
              ],
              shapes: [lines(hand(), fill("#FFFFFF"))],
            },
            {
              name: "path",
              asset: "image_0",
              anchor: [22.233, 250.718],
              position: [540, 862.894],
              rotation: 90,
            },
          ],
          FRAMES + 1,
        ),
      },
    ],
  },
  () => [
    { name: "hand", asset: "comp_0", width: 1080, height: 1920, anchor: [540, 960], position: [540, 506] },
  ],
);
