import {
  type Permission as AndroidPermission,
  type PermissionStatus,
  PermissionsAndroid,
  Platform,
} from "react-native";
import type { Permission, PermissionAnswer, Permissions } from "./types";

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
    case "microphone":
      return names.RECORD_AUDIO;
    case "photos":
      return version >= ANDROID_13 ? names.READ_MEDIA_IMAGES : names.READ_EXTERNAL_STORAGE;
  }
}

const answerOf = (status: PermissionStatus): PermissionAnswer =>
  status === "never_ask_again" ? "never-ask-again" : status;

export const permissions: Permissions = {
  async check(permission) {
    const name = androidPermission(permission);
    return name === null || PermissionsAndroid.check(name);
  },
  async request(permission, rationale) {
    const name = androidPermission(permission);
    if (name === null) return "granted";
    return answerOf(await PermissionsAndroid.request(name, rationale));
  },
  async requestAll<P extends Permission>(wanted: P[]) {
    const names = wanted.map((permission) => androidPermission(permission));
    const answers = await PermissionsAndroid.requestMultiple(names.filter((name) => name !== null));
    const entries = wanted.map((permission, index) => {
      const name = names[index];
      return [permission, name ? answerOf(answers[name]) : "granted"];
    });
    return Object.fromEntries(entries) as Record<P, PermissionAnswer>;
  },
};
