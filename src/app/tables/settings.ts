import type { Details, Settings } from "@/device/contract";
import { lazy } from "./lazy";

/** Settings page or navigator by type name. Any other type gets the default page with the device's name. */
export const settings: Record<string, Settings> = {
  Borvane: lazy("SettingsMotorStack"),
  // A gate that was installed without Wi-Fi: the wizard goes on from there.
  BorvaneToConnect: lazy("AddMotorStack"),
  Thermostat: lazy("ThermostatStacked"),
  VDoorBell: lazy("VDoorBellSettingsStack"),
};

/** What a family's list opens as settings, by type name. Any other type gets a placeholder. */
export const familySettings: Record<string, Details> = {};
