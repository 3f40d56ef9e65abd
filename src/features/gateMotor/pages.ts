export { ErrorScreen } from "./errors/ErrorScreen";
export { AddMotorStack } from "./installation/AddMotorStack";
export { GateToConnectSettings } from "./settings/GateToConnectSettings";
export { SettingsMotorStack } from "./settings/SettingsMotorStack";
