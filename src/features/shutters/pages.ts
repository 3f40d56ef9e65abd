export { TypeShutterDetails } from "./TypeShutterDetails";
