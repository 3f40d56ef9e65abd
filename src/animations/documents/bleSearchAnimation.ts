import type { Point } from "@/icons/kit/shape";
import { circle } from "@/icons/kit/shape";
import { animation, picture } from "../kit/document";
import { fill, lines, outline } from "../kit/shapes";
import { type Key, linear } from "../kit/tracks";
import { bluetoothRune } from "./pictures/bluetoothRune";

const BLUE = "#2D5EED";
const CYCLES = [21, 141, 261, 381, 501, 621, 741, 861];
const END = 921;
const CENTER: Point = [500, 500];

/** The keys of every cycle, up to the end of the animation. */
const inEachCycle = <T>(keys: (cycle: number) => Key<T>[]) =>
  CYCLES.flatMap(keys).filter(({ frame }) => frame <= END);

const uniform = (percent: number): Point => [percent, percent];
const disc = () => circle(498, 498, 236);

/** A blue disc that sends out a ring every two seconds, while the phone looks for a board. */
export const bleSearchAnimation = animation(
  {
    name: "Comp 1",
    width: 1000,
    height: 1000,
    rate: 60,
    frames: END,
    version: "5.5.7",
    assets: [picture("image_0", 266, 577, bluetoothRune)],
  },
  () => [
    {
      name: "bt-1.png",
      asset: "image_0",
      anchor: [133, 288.5],
      position: CENTER,
      scale: [
        { frame: 0, value: uniform(60) },
        { frame: 10, value: uniform(46) },
        ...inEachCycle((cycle) => [
          { frame: cycle, value: uniform(60) },
          { frame: cycle + 10, value: uniform(65) },
          { frame: cycle + 60, value: uniform(60) },
        ]),
      ],
    },
    {
      name: "Shape Layer 2",
      anchor: CENTER,
      scale: inEachCycle((cycle) => [
        { frame: cycle, value: uniform(100) },
        { frame: cycle + 60, value: uniform(152) },
      ]),
      shapes: [
        lines(
          disc(),
          outline(BLUE, {
            opacity: inEachCycle((cycle) => [
              { frame: cycle, value: 90, ease: linear },
              { frame: cycle + 48, value: 0, ease: "hold" },
            ]),
            width: inEachCycle((cycle) => [
              { frame: cycle, value: 25 },
              { frame: cycle + 60, value: 2 },
            ]),
            cap: "butt",
            join: "miter",
          }),
        ),
      ],
    },
    { name: "Shape Layer 1", shapes: [lines(disc(), fill(BLUE))] },
  ],
);
