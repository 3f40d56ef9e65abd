export { TypePlugDetails } from "./TypePlugDetails";
