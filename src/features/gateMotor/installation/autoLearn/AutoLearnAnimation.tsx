import { AnimationPlayer } from "@/animations";
import { sceneOf } from "./sceneOf";

interface AutoLearnAnimationProps {
  /** The phase of the run. */
  index?: string;
  /** The board's model key. */
  motorType?: string;
  isSingle?: boolean;
  autoPlay?: boolean;
  loop?: boolean;
}

/** A scene that lasts through two phases plays on between them. */
export function AutoLearnAnimation({
  index = "1",
  motorType = "phase",
  isSingle = false,
  ...play
}: AutoLearnAnimationProps) {
  const scene = sceneOf(index, motorType, isSingle);
  return scene ? <AnimationPlayer source={scene} {...play} /> : null;
}
