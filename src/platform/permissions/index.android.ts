import {
  type Permission as AndroidPermission,
  type PermissionStatus,
  PermissionsAndroid,
  Platform,
} from "react-native";
import { areNotificationsAllowed } from "./areNotificationsAllowed";
import type { Permission, PermissionAnswer, Permissions } from "./types";

const ANDROID_12 = 31;
const ANDROID_13 = 33;

const names = PermissionsAndroid.PERMISSIONS;

/**
 * The answer for the exact location counts. The second permission is only asked for because some releases of Android
 * 12 ignore a question for the exact location without the approximate one.
 */
const location = [names.ACCESS_FINE_LOCATION, names.ACCESS_COARSE_LOCATION];

/** The permissions that this version of Android asks the user for; none where it grants without asking. */
function androidPermissions(permission: Permission): AndroidPermission[] {
  const version = Number(Platform.Version);
  switch (permission) {
    case "location":
      return location;
    case "bluetooth-scan":
      return version >= ANDROID_12 ? [names.BLUETOOTH_SCAN] : location;
    case "bluetooth-connect":
      return version >= ANDROID_12 ? [names.BLUETOOTH_CONNECT] : [];
    case "notifications":
      return version >= ANDROID_13 ? [names.POST_NOTIFICATIONS] : [];
    case "camera":
      return [names.CAMERA];
    case "microphone":
      return [names.RECORD_AUDIO];
  }
}

const answerOf = (status: PermissionStatus): PermissionAnswer =>
  status === "never_ask_again" ? "never-ask-again" : status;

async function requestAll<P extends Permission>(wanted: P[]) {
  const asked = new Set(wanted.flatMap(androidPermissions));
  const answers = await PermissionsAndroid.requestMultiple([...asked]);
  const entries = wanted.map((permission) => {
    const [deciding] = androidPermissions(permission);
    return [permission, deciding ? answerOf(answers[deciding]) : "granted"];
  });
  return Object.fromEntries(entries) as Record<P, PermissionAnswer>;
}

export const permissions: Permissions = {
  async check(permission) {
    if (permission === "notifications") return areNotificationsAllowed();
    const [deciding] = androidPermissions(permission);
    return !deciding || PermissionsAndroid.check(deciding);
  },
  request: async (permission) => (await requestAll([permission]))[permission],
  requestAll,
};
