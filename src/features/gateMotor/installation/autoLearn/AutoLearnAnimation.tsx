import { AnimationPlayer } from "@/animations";
import { sceneOf } from "./sceneOf";

interface AutoLearnAnimationProps {
  /** The phase of the run. */
  index: string;
  /** The board's model key. */
  motorType: string;
  isSingle: boolean;
}

/** Shows what the gate does in a phase. A scene that two phases share plays on between them. */
export function AutoLearnAnimation({ index, motorType, isSingle }: AutoLearnAnimationProps) {
  const scene = sceneOf(index, motorType, isSingle);
  return scene ? <AnimationPlayer source={scene} /> : null;
}
