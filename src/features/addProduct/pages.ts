export { AddGroupStack } from "./AddGroupStack";
export { AddProductStack } from "./AddProductStack";
export { AddProductScreenInformations } from "./catalogue/AddProductScreenInformations";
export { AddProductScreenSelect } from "./catalogue/AddProductScreenSelect";
export { AddProductScreenSelectRound2 } from "./catalogue/AddProductScreenSelectRound2";
export { WeatherWizard } from "./weather/WeatherWizard";
export { AddProductScreenSmartConfig } from "./wifi/AddProductScreenSmartConfig";
export { KavelaAddProductStepWifi } from "./wifi/KavelaAddProductStepWifi";
