export { cloudNow, noteCloudTime, timeAtHome } from "./cloudClock";
export { inTurn } from "./inTurn";
export { createSignal } from "./signal";
export { NoAnswer, orAfter, pause, within } from "./waiting";
