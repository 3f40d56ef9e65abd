export { AddMagicStack } from "./association/AddMagicStack";
export { BluetoothTestStack } from "./association/BluetoothTestStack";
export { ThermostatStack } from "./creation/ThermostatStack";
export { ThermostatDetailsView } from "./page/ThermostatDetailsView";
export { ThermostatStacked } from "./parameters/ThermostatStacked";
export { ThermostatSchedule } from "./schedule/ThermostatSchedule";
