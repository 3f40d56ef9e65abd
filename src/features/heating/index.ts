export { ToggleOnOffComp as TypeHeater } from "@/device/switchCard/ToggleOnOffComp";
export { BoilerWidgetView } from "./boiler/BoilerWidgetView";
export { TypeWirePilot } from "./pilotWire/TypeWirePilot";
export { WirePilotWidgetView } from "./pilotWire/WirePilotWidgetView";
