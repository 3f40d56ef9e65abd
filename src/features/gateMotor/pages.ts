export { ErrorScreen } from "./errors/ErrorScreen";
export { AddMotorStack } from "./installation/AddMotorStack";
export { SettingsMotorStack } from "./settings/SettingsMotorStack";
