import { HEIGHT, WIDTH } from "@/icons/illustrations/canvas";
import { type AnimationLayer, animation } from "../kit/document";
import { catLayers, longTimeline, type Placement, shortTimeline } from "./cat";
import { RATE, stored } from "./time";

interface Scene {
  name: string;
  frames: number;
  cat: Placement;
  generator?: string;
}

/** Frames of the longest scenes, and of their layers, which reach past the end. */
const LONG = 600;
const LONG_LAYERS = 609;

/** A cat, and what it watches. */
export const scene = (
  { name, frames, cat, generator = "LottieFiles AE 3.1.1" }: Scene,
  gate: () => readonly AnimationLayer[],
) =>
  animation(
    {
      name,
      width: WIDTH,
      height: HEIGHT,
      rate: RATE,
      frames: stored(frames),
      layerFrames: stored(frames === LONG ? LONG_LAYERS : frames),
      generator,
    },
    () => [...catLayers(cat, frames === LONG ? longTimeline() : shortTimeline()), ...gate()],
  );
