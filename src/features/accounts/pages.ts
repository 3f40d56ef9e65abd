export { AccountStack } from "./account/AccountStack";
export { HeaderSelection } from "./account/inner/HeaderSelection";
export { AccountStack as LegacyAccountStack } from "./account/older/AccountStack";
export { AboutScreen } from "./general/about/AboutScreen";
export { RateItems } from "./general/rating/RateItems";
export { Ratings } from "./general/rating/Ratings";
export { SettingsStack } from "./general/settings/SettingsStack";
export { LogoutScreen } from "./signedOut/logout/LogoutScreen";
