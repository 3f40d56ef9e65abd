import { WizardStack } from "@/shell/navigation/WizardStack";
import { wizardRoutes } from "./wizardRoutes";

/** Makes a thermostat of a probe and the heaters of its room. */
export const ThermostatStack = () => <WizardStack routes={wizardRoutes} />;
