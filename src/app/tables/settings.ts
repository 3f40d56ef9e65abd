import type { Details, Settings, SettingsProps } from "@/device/contract";
import { entriesOf } from "./kinds";
import { lazy, lazyWithProps } from "./lazy";

/** Settings page or navigator by type name. Any other type gets the default page with the device's name. */
export const settings: Record<string, Settings> = entriesOf(
  ({ settings }) => settings && lazyWithProps<SettingsProps>(settings),
);

/** The settings that open from the list of a product family, by type name. Any other type gets a placeholder. */
export const familySettings: Record<string, Details> = {
  kavela_thermostat: lazy("TypeThermostatSettings"),
};
