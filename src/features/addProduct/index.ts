export { AddGroupStack } from "./AddGroupStack";
export { AddProductStack } from "./AddProductStack";
export { WeatherWizard } from "./weather/WeatherWizard";
