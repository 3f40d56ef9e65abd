export { AnimationPlayer } from "./AnimationPlayer";
// Rarely opened pages import their animations from `documents`, so that the app's start doesn't load them.
export { gateLeafAnimations } from "./documents/gateLeafAnimations";
export { notificationHintAnimation } from "./documents/notificationHintAnimation";
export type { AnimationDocument, AnimationPlayerProps } from "./types";
