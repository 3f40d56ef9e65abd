export { regulation } from "./kind";
