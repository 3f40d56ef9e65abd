export { BoilerDetailsView } from "./boiler/BoilerDetailsView";
export { ProductProgramDayScreen } from "./dayEditor/ProductProgramDayScreen";
export { WirePilotStack } from "./installation/WirePilotStack";
export { WirePilotDetailsView } from "./pilotWire/WirePilotDetailsView";
export { ProductProgramScreen } from "./programme/ProductProgramScreen";
export { TypeHeaterDetails } from "./TypeHeaterDetails";
