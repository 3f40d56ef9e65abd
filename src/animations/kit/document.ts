import type { Point } from "@/icons/kit/shape";
import type { AnimationDocument } from "../types";
import type { ShapeItem } from "./shapes";
import { property, type Track } from "./tracks";

interface Transform {
  /** The point of the layer that stands at `position` and that it turns and grows about. */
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

const placed = ({
  anchor = [0, 0],
  position = anchor,
  rotation = 0,
  scale = [100, 100],
  opacity = 100,
}: Transform) => ({
  a: property(anchor),
  p: property(position),
  r: property(rotation),
  s: property(scale),
  o: property(opacity),
});

/** Numbers the layers, front first, and ties them to their parents. A layer is gone from frame `end` on. */
export function layersOf(layers: readonly AnimationLayer[], end: number): object[] {
  const numberOf = (name: string) => layers.findIndex((layer) => layer.name === name) + 1;
  return layers.map((layer, index) => {
    const common = {
      ddd: 0,
      ind: index + 1,
      nm: layer.name,
      ...(layer.parent && { parent: numberOf(layer.parent) }),
      sr: 1,
      ks: placed(layer),
      ao: 0,
      ip: 0,
      op: end,
      st: 0,
      bm: 0,
    };
    if ("shapes" in layer) return { ...common, ty: 4, shapes: layer.shapes };
    if (layer.width) return { ...common, ty: 0, refId: layer.asset, w: layer.width, h: layer.height };
    return { ...common, ty: 2, refId: layer.asset };
  });
}

interface Composition {
  name: string;
  width: number;
  height: number;
  /** Frames a second. */
  rate: number;
  /** Where the animation ends. */
  frames: number;
  /** Where its layers end. The player shows nothing of a layer on its last frame, so they reach past the end. */
  layerFrames?: number;
  version?: string;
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
    assets = [],
  }: Composition,
  draw: () => readonly AnimationLayer[],
): AnimationDocument {
  let layers: object[] | undefined;
  return {
    v: version,
    nm: name,
    fr: rate,
    ip: 0,
    op: frames,
    w: width,
    h: height,
    ddd: 0,
    assets,
    get layers() {
      layers ??= layersOf(draw(), layerFrames);
      return layers;
    },
  };
}
