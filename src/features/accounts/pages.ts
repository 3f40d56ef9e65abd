export { AccountStack } from "./account/AccountStack";
export { HeaderSelection } from "./account/inner/HeaderSelection";
export { AccountStack as LegacyAccountStack } from "./account/older/AccountStack";
export { AboutScreen } from "./pages/about/AboutScreen";
export { RateItems } from "./pages/rating/RateItems";
export { Ratings } from "./pages/rating/Ratings";
export { SettingsStack } from "./pages/settings/SettingsStack";
export { LogoutScreen } from "./signedOut/logout/LogoutScreen";
