export { probe } from "./kind";
