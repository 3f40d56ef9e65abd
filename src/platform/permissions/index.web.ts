import { phoneBridge } from "../web/phoneBridge";
import { askInTurn } from "./askInTurn";
import type { Permission, PermissionAnswer, Permissions } from "./types";

const browserNames: Partial<Record<Permission, PermissionName>> = {
  location: "geolocation",
  notifications: "notifications",
  camera: "camera",
  microphone: "microphone",
};

/** The simulated Bluetooth counts as allowed: browsers have no permission for it. */
async function checkBrowser(permission: Permission): Promise<boolean> {
  const name = browserNames[permission];
  if (!name) return true;
  return (await navigator.permissions.query({ name })).state === "granted";
}

function askForPosition(): Promise<PermissionAnswer> {
  return new Promise((resolve) => {
    navigator.geolocation.getCurrentPosition(
      () => resolve("granted"),
      // Any other error means that the user allows the app to ask, but the phone found no position.
      (error) => resolve(error.code === error.PERMISSION_DENIED ? "denied" : "granted"),
    );
  });
}

async function askForMedia(wanted: MediaStreamConstraints): Promise<PermissionAnswer> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia(wanted);
    for (const track of stream.getTracks()) track.stop();
    return "granted";
  } catch (error) {
    return (error as Error).name === "NotAllowedError" ? "denied" : "granted";
  }
}

async function askBrowser(permission: Permission): Promise<PermissionAnswer> {
  if (await checkBrowser(permission)) return "granted";
  if (permission === "location") return askForPosition();
  if (permission === "camera") return askForMedia({ video: true });
  if (permission === "microphone") return askForMedia({ audio: true });
  return (await Notification.requestPermission()) === "granted" ? "granted" : "denied";
}

export const permissions: Permissions = {
  check: (permission) =>
    phoneBridge.state() ? phoneBridge.ask("permission-state", { permission }) : checkBrowser(permission),
  request: (permission) =>
    phoneBridge.state() ? phoneBridge.ask("permission", { permission }) : askBrowser(permission),
  requestAll: (wanted) => askInTurn(wanted, permissions.request),
};
