export { weather } from "./kind";
