export { plug } from "./kind";
