export { BoilerDetailsView } from "./BoilerDetailsView";
export { BoilerWidgetView } from "./BoilerWidgetView";
