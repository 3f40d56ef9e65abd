export { boilerModule, heater, pilotWireHeater, pilotWireModule, zigbeeHeater } from "./kind";
