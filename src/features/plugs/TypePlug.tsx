import { ToggleOnOffComp } from "./ToggleOnOffComp";

/** Heaters and boilers that are only switched. */
export { ToggleOnOffComp as TypePlug, ToggleOnOffComp as TypeHeater };
