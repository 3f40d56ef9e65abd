export { BoilerDetailsView } from "./BoilerDetailsView";
