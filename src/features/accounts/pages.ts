export { AccountStack } from "./account/AccountStack";
export { AccountStack as LegacyAccountStack } from "./account/older/AccountStack";
export { AboutScreen } from "./general/about/AboutScreen";
export { RateItems } from "./general/rating/RateItems";
export { Ratings } from "./general/rating/Ratings";
export { SettingsStack } from "./general/settings/SettingsStack";
export { HeaderSelection } from "./page/HeaderSelection";
export { LogoutScreen } from "./signedOut/logout/LogoutScreen";
