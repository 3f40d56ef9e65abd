import Constants from "expo-constants";
import { phoneOS } from "../phoneOS";
import { browserStorage } from "../web/browserStorage";
import type { DeviceInformation } from "./types";

const ID_KEY = "deviceId";

/** A browser has no identifier of its own: the first visit makes one up and keeps it. */
function uniqueId(): string {
  const known = browserStorage.getItem(ID_KEY);
  if (known) return known;
  const made = crypto.randomUUID();
  browserStorage.setItem(ID_KEY, made);
  return made;
}

export const device: DeviceInformation = {
  uniqueId: async () => uniqueId(),
  systemName: () => (phoneOS() === "ios" ? "iOS" : "Android"),
  systemVersion: () => (phoneOS() === "ios" ? "18" : "15"),
  deviceId: () => "Browser",
  deviceName: async () => "Browser",
  appVersion: () => Constants.expoConfig?.version ?? "",
  buildNumber: () => "1",
};
