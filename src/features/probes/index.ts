export { TypeKavelaProbe } from "./TypeKavelaProbe";
