export { inTurn } from "./inTurn";
export { NoAnswer, orAfter, pause, within } from "./waiting";
