export { ThermostatWidgetView } from "./widget/gateway/ThermostatWidgetView";
export { TypeApplicationThermostat } from "./widget/regulation/TypeApplicationThermostat";
