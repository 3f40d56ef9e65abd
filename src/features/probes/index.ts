export { TypeKavelaProbe } from "./TypeKavelaProbe";
export { TypeKavelaProbeDetails } from "./TypeKavelaProbeDetails";
