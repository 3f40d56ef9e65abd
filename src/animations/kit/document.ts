import type { Point } from "@/icons/kit/shape";
import type { AnimationDocument } from "../types";
import type { ShapeItem } from "./shapes";
import { isMoving, property, type Track } from "./tracks";

interface Transform {
  /** The layer's own point that is placed at `position`. The layer turns and grows about it. */
  anchor?: Point;
  position?: Track<Point>;
  rotation?: Track<number>;
  scale?: Track<Point>;
  opacity?: Track<number>;
}

interface Content {
  name: string;
  /** The layer whose moves this one follows. */
  parent?: string;
}

export type AnimationLayer = Content &
  Transform &
  (
    | { shapes: ShapeItem[] }
    /** A picture or a composition among the assets; a composition needs its size. */
    | { asset: string; width?: number; height?: number }
  );

export const picture = (id: string, w: number, h: number, dataUri: string) => ({
  id,
  w,
  h,
  u: "",
  p: dataUri,
  e: 1,
});

/** The format has a depth for every point and size of a layer, also where nothing is 3D. */
function deep(track: Track<Point>, depth: number): Track<number[]> {
  const withDepth = ([x, y]: Point) => [x, y, depth];
  return isMoving(track) ? track.map((key) => ({ ...key, value: withDepth(key.value) })) : withDepth(track);
}

const placed = ({
  anchor = [0, 0],
  position = anchor,
  rotation = 0,
  scale = [100, 100],
  opacity = 100,
}: Transform) => ({
  o: property(opacity, 11),
  r: property(rotation, 10),
  p: property(deep(position, 0), 2),
  a: property(deep(anchor, 0), 1),
  s: property(deep(scale, 100), 6),
});

/** Numbers the layers, front first, and ties them to their parents. A layer is gone from frame `end` on. */
export function layersOf(layers: readonly AnimationLayer[], end: number): object[] {
  const numberOf = (name: string) => layers.findIndex((layer) => layer.name === name) + 1;
  return layers.map((layer, index) => {
    const identity = (type: number) => ({
      ddd: 0,
      ind: index + 1,
      ty: type,
      nm: layer.name,
      ...(layer.parent && { parent: numberOf(layer.parent) }),
    });
    const content = { sr: 1, ks: placed(layer), ao: 0 };
    const time = { ip: 0, op: end, st: 0, bm: 0 };
    if ("shapes" in layer) {
      const shapes = layer.shapes.map((shape, place) => ({
        ...shape,
        nm: shape.nm ?? `Groupe ${place + 1}`,
        ix: place + 1,
      }));
      return { ...identity(4), ...content, shapes, ...time };
    }
    const { asset, width, height } = layer;
    if (width) return { ...identity(0), refId: asset, ...content, w: width, h: height, ...time };
    return { ...identity(2), refId: asset, ...content, ...time };
  });
}

interface Composition {
  name: string;
  width: number;
  height: number;
  /** Frames a second. */
  rate: number;
  /** The frame at which the animation ends. */
  frames: number;
  /** The frame at which the layers end. It lies past `frames`, because players don't draw a layer on its last frame. */
  layerFrames?: number;
  version?: string;
  /** The program that the document names as its author's tool. */
  generator?: string;
  assets?: readonly object[];
}

/** An animation whose drawing is worked out when a player first asks for it. */
export function animation(
  {
    name,
    width,
    height,
    rate,
    frames,
    layerFrames = frames + 1,
    version = "4.8.0",
    generator = "",
    assets = [],
  }: Composition,
  draw: () => readonly AnimationLayer[],
): AnimationDocument {
  let layers: object[] | undefined;
  return {
    v: version,
    meta: { g: generator, a: "", k: "", d: "", tc: "" },
    fr: rate,
    ip: 0,
    op: frames,
    w: width,
    h: height,
    nm: name,
    ddd: 0,
    assets,
    get layers() {
      layers ??= layersOf(draw(), layerFrames);
      return layers;
    },
    markers: [],
  };
}
