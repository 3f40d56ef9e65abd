export { doorPhone } from "./kind";
