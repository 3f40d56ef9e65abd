export { TypeKavelaProbeDetails } from "./TypeKavelaProbeDetails";
