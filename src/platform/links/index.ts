import * as Application from "expo-application";
import * as Linking from "expo-linking";
import { LOG } from "@/logger";
import { phoneOS } from "../phoneOS";
import { mailAddress } from "./mailAddress";
import type { Links } from "./types";

/** Never rejects. If the phone has no app for it, as a tablet without a dialer, nothing happens. */
async function attempt(opening: Promise<unknown>): Promise<void> {
  // The error would quote the address, and with it a mail that names the user.
  await opening.catch(() => LOG.error("The phone opened nothing"));
}

const open = (url: string) => attempt(Linking.openURL(url));

/** The number that Apple gives the app. In a build without it, the store opens without the app's page. */
const appleNumber = process.env.EXPO_PUBLIC_APP_STORE_ID;

const storePages = {
  android: () => `market://details?id=${Application.applicationId}`,
  ios: () => `itms-apps://apps.apple.com/${appleNumber ? `app/id${appleNumber}` : ""}`,
};

/** iOS lets an app open no settings page but its own. */
const openSettings = (page: string) =>
  attempt(phoneOS() === "ios" ? Linking.openSettings() : Linking.sendIntent(`android.settings.${page}`));

export const links: Links = {
  openBrowser: open,
  openDialer: (phoneNumber) => open(`tel:${phoneNumber.replace(/\s/g, "")}`),
  openMail: (mail) => open(mailAddress(mail)),
  openStorePage: () => open(storePages[phoneOS()]()),
  openAppSettings: () => attempt(Linking.openSettings()),
  openBluetoothSettings: () => openSettings("BLUETOOTH_SETTINGS"),
  openWifiSettings: () => openSettings("WIFI_SETTINGS"),
  openLocationSettings: () => openSettings("LOCATION_SOURCE_SETTINGS"),
};
