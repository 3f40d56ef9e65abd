export { inTurn } from "./inTurn";
export { createMoment } from "./moment";
export { NoAnswer, orAfter, pause, within } from "./waiting";
