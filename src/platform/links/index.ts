import * as Application from "expo-application";
import * as Linking from "expo-linking";
import { phoneOS } from "../phoneOS";
import { mailAddress } from "./mailAddress";
import type { Links } from "./types";

async function open(url: string): Promise<void> {
  await Linking.openURL(url);
}

/** iOS lets an app open no settings page but its own. */
function openSettings(page: string): Promise<void> {
  return phoneOS() === "ios" ? Linking.openSettings() : Linking.sendIntent(`android.settings.${page}`);
}

export const links: Links = {
  openBrowser: open,
  openDialer: (phoneNumber) => open(`tel:${phoneNumber.replace(/\s/g, "")}`),
  openMail: (mail) => open(mailAddress(mail)),
  openStorePage: () => open(`market://details?id=${Application.applicationId}`),
  openAppSettings: () => Linking.openSettings(),
  openBluetoothSettings: () => openSettings("BLUETOOTH_SETTINGS"),
  openWifiSettings: () => openSettings("WIFI_SETTINGS"),
  openLocationSettings: () => openSettings("LOCATION_SOURCE_SETTINGS"),
};
