import { type Layer, layered } from "../kit/document";
import { area, block, disc } from "../kit/ink";
import { move, type Point, type Shape, scale, turn } from "../kit/shape";
import { paint } from "./colors";

export const WIDTH = 335;
export const HEIGHT = 250;
export const FLOOR = 237;

const mapLayers = (layers: readonly Layer[], change: (shape: Shape) => Shape): Layer[] =>
  layers.map(([color, ...parts]) => [color, ...parts.map(change)]);

/** Moves layers that are drawn around 0,0 to their place in a picture. */
export const at = (layers: readonly Layer[], x: number, y: number, size = 1) =>
  mapLayers(layers, (shape) => move(scale(shape, size, [0, 0]), x, y));

export const tilt = (layers: readonly Layer[], degrees: number, center: Point = [0, 0]) =>
  mapLayers(layers, (shape) => turn(shape, degrees, center));

/** The soft shapes behind every scene. */
export const backdrop = (): Layer[] => [
  [
    paint.mist,
    area(
      "M92 62C118 14 172 14 206 30C246 48 290 62 282 116C276 160 240 196 190 199C136 202 92 186 78 146C70 120 76 90 92 62Z",
    ),
    disc(298.5, 183, 27),
    disc(25.2, 97, 15.6),
  ],
];

export const floor = (): Layer[] => [[paint.navy, block(0, FLOOR, WIDTH, 0.8)]];

export const scene = (...things: readonly Layer[][]) =>
  layered(`0 0 ${WIDTH} ${HEIGHT}`, [...backdrop(), ...floor(), ...things.flat()]);

/** A picture without a floor, for products and signs. */
export const portrait = (...things: readonly Layer[][]) =>
  layered(`0 0 ${WIDTH} ${HEIGHT}`, [...backdrop(), ...things.flat()]);
