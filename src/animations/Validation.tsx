import { AnimationPlayer } from "./AnimationPlayer";
import { validationAnimation } from "./documents";
import type { AnimationPlayerProps } from "./types";

/** A tick that draws itself: what the user did has worked. */
export function Validation({ autoPlay, loop = false }: Pick<AnimationPlayerProps, "autoPlay" | "loop">) {
  return <AnimationPlayer source={validationAnimation} autoPlay={autoPlay} loop={loop} />;
}
