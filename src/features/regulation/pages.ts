import { setpointKinds } from "./regulationParameters";
import { composition } from "./update/composition";

export { RegulationSettingsScreen } from "./settings/RegulationSettingsScreen";
export { TypeThermostatSettings } from "./settings/TypeThermostatSettings";
export { TypeThermostatDetails } from "./TypeThermostatDetails";
export { RegulationCreation } from "./update/RegulationCreation";
export { ThermostatUpdateScreen } from "./update/ThermostatUpdateScreen";

export const regulationAims = [composition, ...setpointKinds];
