export { AddOrbelleStack } from "./installation/AddOrbelleStack";
export { SettingsOrbelleStack } from "./settings/SettingsOrbelleStack";
