export { TypeSentrix } from "./TypeSentrix";
export { TypeSentrixDetails } from "./TypeSentrixDetails";
