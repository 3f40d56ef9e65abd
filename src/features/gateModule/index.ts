export { TypeSentrix } from "./TypeSentrix";
