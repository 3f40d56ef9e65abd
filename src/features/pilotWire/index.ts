export { TypeWirePilot } from "./TypeWirePilot";
export { WirePilotWidgetView } from "./WirePilotWidgetView";
