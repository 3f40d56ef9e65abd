import { useEffect } from "react";
import { type CallPayload, callChannel, isAttendingCall } from "@/capabilities/doorCalls";
import { appPresence } from "@/platform/appPresence";
import { callActivity } from "@/platform/callActivity";
import { notifications } from "@/platform/notifications";
import { isQuiet, showInTray } from "../tray";
import { isShownByPhone, takeOldRings } from "./oldRings";
import { ringNotification } from "./ringNotification";
import { ringNotificationId, subscribeToRings, takeRingFromTray, tellOfRings, waitingRings } from "./rings";

/** Windows that change places leave the app out of sight for a moment. */
export const SETTLING = 1000;

const onScreen = new Set<CallPayload>();

/** Says that this component shows who rings. */
export function useRingOnScreen(ring: CallPayload | undefined) {
  useEffect(() => {
    if (!ring) return;
    onScreen.add(ring);
    showOthersInTray();
    return () => {
      onScreen.delete(ring);
      showOthersSoon();
    };
  }, [ring]);
}

/** While the user is asked about a visitor, or speaks to one, the others wait quietly: the phone would lay them over him. */
const isBusy = () => onScreen.size > 0 || isAttendingCall();

/** Whoever rings can be seen and answered all the time: in the app, or else among the phone's notifications. */
async function showOthersInTray() {
  for (const ring of waitingRings()) {
    const isHidden = () => waitingRings().includes(ring) && !onScreen.has(ring);
    if (!isHidden() || (await isShownByPhone(ring))) continue;
    const id = ringNotificationId(ring);
    const isFitting = callActivity.isInFront() || isQuiet(id) === isBusy();
    if (isFitting && (await notifications.isShown(id))) continue;
    await takeRingFromTray(ring);
    const look = isBusy() ? { channel: callChannel(), isQuiet: true } : {};
    const notification = { ...ringNotification(ring), fullScreenComponent: undefined, ...look };
    if (isHidden()) await showInTray(notification);
  }
}

let isDue = false;

async function showOthersSoon() {
  if (isDue) return;
  isDue = true;
  await callActivity.wait(SETTLING);
  isDue = false;
  await showOthersInTray();
}

/** Whoever rings is found where the user goes meanwhile. */
export function letRingsFollowUser() {
  takeOldRings();
  subscribeToRings(takeOldRings);
  subscribeToRings(showOthersSoon);
  appPresence.subscribe(tellOfRings);
}
