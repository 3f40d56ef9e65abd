export { keepAwake } from "./byExpo";
