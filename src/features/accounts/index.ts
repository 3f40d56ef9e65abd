export { AccountStack } from "./account/AccountStack";
export { LegacyAccountStack } from "./account/LegacyAccountStack";
export { AboutScreen } from "./pages/AboutScreen";
export { Ratings } from "./pages/Ratings";
export { SettingsStack } from "./pages/SettingsStack";
export { AuthStack } from "./signedOut/AuthStack";
export { LogoutScreen } from "./signedOut/logout/LogoutScreen";
