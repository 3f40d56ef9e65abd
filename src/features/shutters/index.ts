export { shutter } from "./kind";
