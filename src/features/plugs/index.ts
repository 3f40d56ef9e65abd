export { TypeHeater, TypePlug } from "./TypePlug";
