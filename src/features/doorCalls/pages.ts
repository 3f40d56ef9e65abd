export { AnimatedLoaderMaison } from "./AnimatedLoaderMaison";
export { CallControlBar, type CallControlBarProps, type GateDatas } from "./CallControlBar";
export { CodeReader } from "./CodeReader";
export type { CallEnd } from "./DoorCall";
export { LiveBar, type LiveBarAction, type LiveBarProps } from "./LiveBar";
export { liveBarActions } from "./liveBarActions";
export { type Opener, OpeningSlides } from "./OpeningSlides";
export { type CallViewHandle, RTCComponent, type RTCComponentProps } from "./RTCComponent";
