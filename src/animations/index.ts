export { AnimationPlayer } from "./AnimationPlayer";
export * from "./documents";
export type { AnimationDocument, AnimationPlayerProps } from "./types";
