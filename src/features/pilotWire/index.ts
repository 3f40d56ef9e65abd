export { TypeWirePilot } from "./TypeWirePilot";
export { WirePilotDetailsView } from "./WirePilotDetailsView";
export { WirePilotWidgetView } from "./WirePilotWidgetView";
