export { AddGroupStack } from "./AddGroupStack";
export { AddProductStack } from "./AddProductStack";
export { AddProductScreenInformations } from "./catalogue/AddProductScreenInformations";
export { AddProductScreenSelect } from "./catalogue/AddProductScreenSelect";
export { AddProductScreenSelectRound2 } from "./catalogue/AddProductScreenSelectRound2";
export { WizardToComeScreen } from "./catalogue/WizardToComeScreen";
export { WeatherWizard } from "./weather/WeatherWizard";
