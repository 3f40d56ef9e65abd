export { AddMagicStack } from "./association/AddMagicStack";
export { ThermostatDetailsView } from "./page/ThermostatDetailsView";
export { ThermostatStacked } from "./parameters/ThermostatStacked";
export { ThermostatSchedule } from "./schedule/ThermostatSchedule";
