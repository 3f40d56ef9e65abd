export { doorBell } from "./kind";
