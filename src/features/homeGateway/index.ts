export { Orbelle_WidgetView } from "./widget/Orbelle_WidgetView";
