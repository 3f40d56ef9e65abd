export { thermostat } from "./kind";
