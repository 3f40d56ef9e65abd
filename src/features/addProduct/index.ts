export { AddGroupStack } from "./AddGroupStack";
export { AddProductStack } from "./AddProductStack";
export { getBgColor } from "./catalogue/getBgColor";
export { WeatherWizard } from "./weather/WeatherWizard";
