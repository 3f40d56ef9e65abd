export { gateModule } from "./kind";
