export { ToggleOnOffComp as TypePlug } from "@/device/switchCard/ToggleOnOffComp";
