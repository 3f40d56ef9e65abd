export { AnimationPlayer } from "./AnimationPlayer";
// The documents of rarely opened pages stand apart, in documents.
export { gateLeafAnimations } from "./documents/gateLeafAnimations";
export { notificationHintAnimation } from "./documents/notificationHintAnimation";
export type { AnimationDocument, AnimationPlayerProps } from "./types";
