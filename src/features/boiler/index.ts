export { BoilerWidgetView } from "./BoilerWidgetView";
