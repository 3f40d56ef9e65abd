export { TypeShutter } from "./TypeShutter";
