export { TypeDefault } from "./card/TypeDefault";
export { DeviceCardDetails } from "./details/DeviceCardDetails";
export { DeviceCardPage } from "./details/DeviceCardPage";
export { DeviceCardScreen } from "./details/DeviceCardScreen";
export { FamilyStack } from "./FamilyStack";
export { ProductStack } from "./ProductStack";
