export { ThermostatWidgetView } from "./card/gateway/ThermostatWidgetView";
export { TypeApplicationThermostat } from "./card/regulation/TypeApplicationThermostat";
