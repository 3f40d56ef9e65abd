export { homeGateway } from "./kind";
