import { type Permission as AndroidPermission, PermissionsAndroid, Platform } from "react-native";
import type { Permission, Permissions } from "./types";

const ANDROID_12 = 31;
const ANDROID_13 = 33;

/** Null where this version of Android grants it without asking. */
function androidPermission(permission: Permission): AndroidPermission | null {
  const version = Number(Platform.Version);
  const names = PermissionsAndroid.PERMISSIONS;
  switch (permission) {
    case "location":
      return names.ACCESS_FINE_LOCATION;
    case "bluetooth-scan":
      return version >= ANDROID_12 ? names.BLUETOOTH_SCAN : null;
    case "bluetooth-connect":
      return version >= ANDROID_12 ? names.BLUETOOTH_CONNECT : null;
    case "notifications":
      return version >= ANDROID_13 ? names.POST_NOTIFICATIONS : null;
    case "camera":
      return names.CAMERA;
    case "photos":
      return version >= ANDROID_13 ? names.READ_MEDIA_IMAGES : names.READ_EXTERNAL_STORAGE;
  }
}

export const permissions: Permissions = {
  async check(permission) {
    const name = androidPermission(permission);
    return name === null || PermissionsAndroid.check(name);
  },
  async request(permission, rationale) {
    const name = androidPermission(permission);
    if (name === null) return "granted";
    const answer = await PermissionsAndroid.request(name, rationale);
    return answer === "never_ask_again" ? "never-ask-again" : answer;
  },
};
