export { TypeShutter } from "./TypeShutter";
export { TypeShutterDetails } from "./TypeShutterDetails";
