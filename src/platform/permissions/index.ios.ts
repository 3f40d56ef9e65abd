import * as Location from "expo-location";
import { askInTurn } from "./askInTurn";
import type { PermissionAnswer, Permissions } from "./types";

function answerOf({ granted, canAskAgain }: Location.PermissionResponse): PermissionAnswer {
  if (granted) return "granted";
  return canAskAgain ? "denied" : "never-ask-again";
}

/** iOS asks by itself when Bluetooth, the camera, the microphone or the photos are first used. */
export const permissions: Permissions = {
  async check(permission) {
    if (permission !== "location") return true;
    return (await Location.getForegroundPermissionsAsync()).granted;
  },
  async request(permission) {
    if (permission !== "location") return "granted";
    return answerOf(await Location.requestForegroundPermissionsAsync());
  },
  requestAll: (wanted) => askInTurn(wanted, permissions.request),
};
