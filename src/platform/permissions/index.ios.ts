import { Camera } from "expo-camera";
import * as Location from "expo-location";
import BleManager from "react-native-ble-manager";
import { areNotificationsAllowed } from "./areNotificationsAllowed";
import { askInTurn } from "./askInTurn";
import type { Permission, PermissionAnswer, Permissions } from "./types";

interface Question {
  check(): Promise<Location.PermissionResponse>;
  request(): Promise<Location.PermissionResponse>;
}

/** The permissions that the app has to request. iOS asks for Bluetooth by itself, once, when the app starts it. */
const questions: Partial<Record<Permission, Question>> = {
  location: {
    check: Location.getForegroundPermissionsAsync,
    request: Location.requestForegroundPermissionsAsync,
  },
  camera: { check: Camera.getCameraPermissionsAsync, request: Camera.requestCameraPermissionsAsync },
  microphone: {
    check: Camera.getMicrophonePermissionsAsync,
    request: Camera.requestMicrophonePermissionsAsync,
  },
};

function answerOf({ granted, canAskAgain }: Location.PermissionResponse): PermissionAnswer {
  if (granted) return "granted";
  return canAskAgain ? "denied" : "never-ask-again";
}

export const permissions: Permissions = {
  async check(permission) {
    const question = questions[permission];
    if (question) return (await question.check()).granted;
    if (permission === "notifications") return areNotificationsAllowed();
    return (await BleManager.checkState()) !== "unauthorized";
  },
  async request(permission) {
    const question = questions[permission];
    if (question) return answerOf(await question.request());
    return (await permissions.check(permission)) ? "granted" : "never-ask-again";
  },
  requestAll: (wanted) => askInTurn(wanted, permissions.request),
};
