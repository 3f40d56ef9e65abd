import { AnimationPlayer } from "./AnimationPlayer";
import { validationAnimation } from "./documents";

/** A tick that draws itself: what the user did has worked. */
export function Validation() {
  return <AnimationPlayer source={validationAnimation} loop={false} />;
}
