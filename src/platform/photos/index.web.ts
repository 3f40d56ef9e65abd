export { photos } from "./photos";
