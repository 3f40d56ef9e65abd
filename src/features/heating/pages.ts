export { BoilerDetailsView } from "./boiler/BoilerDetailsView";
export { ProductProgramDayScreen } from "./dayEditor/ProductProgramDayScreen";
// The gate motors have a stack of the same name.
export { AddMotorStack as AddEzspBluetoothStack } from "./installation/generic/AddMotorStack";
export { WirePilotStack } from "./installation/WirePilotStack";
export { WirePilotDetailsView } from "./pilotWire/WirePilotDetailsView";
export { ProductProgramScreen } from "./programme/ProductProgramScreen";
export { TypeHeaterDetails } from "./TypeHeaterDetails";
