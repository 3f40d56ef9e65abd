export { AnimatedLoaderMaison } from "./AnimatedLoaderMaison";
export { CallControlBar } from "./CallControlBar";
export { CodeReader } from "./CodeReader";
export type { CallEnd } from "./DoorCall";
export { LiveBar } from "./LiveBar";
export { liveBarActions } from "./liveBarActions";
export { type Opener, OpeningSlides } from "./OpeningSlides";
export { type CallViewHandle, RTCComponent } from "./RTCComponent";
