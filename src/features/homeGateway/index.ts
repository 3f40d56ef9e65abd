export { Orbelle_WidgetView } from "./card/Orbelle_WidgetView";
