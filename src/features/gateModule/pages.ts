export { TypeSentrixDetails } from "./TypeSentrixDetails";
