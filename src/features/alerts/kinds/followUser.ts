import { type CallPayload, isSpeaking } from "@/capabilities/doorCalls";
import { appState } from "@/platform/appState";
import { callActivity } from "@/platform/callActivity";
import { notifications } from "@/platform/notifications";
import { phoneOS } from "@/platform/phoneOS";
import { addNotificationPush } from "@/store/actions";
import { appStore } from "@/store/appStore";
import { fillsScreen, showInTray, takeFromTray } from "../tray";
import { takeOldRings } from "./oldRings";
import { ringNotification } from "./ringNotification";
import { ringNotificationId, subscribeToRingEnds, waitingRings } from "./rings";

/** Windows that change places leave the app out of sight for a moment. */
export const SETTLING = 1000;

/** The second half of a double press, meant for one visitor, must not reach the next. */
export const DOUBLE_PRESS = 400;

/** In the app, unless the user speaks to somebody. A call over the whole screen goes on to the next one by itself. */
function offerInApp() {
  const [next] = waitingRings();
  if (!next || isSpeaking()) return;
  const { vdp, fromBackground } = appStore().getState().notificationPush;
  const isAnswering = fromBackground && fromBackground.pressedId !== undefined;
  if (isAnswering || appState.current() !== "active" || callActivity.isInFront()) return;
  if (!vdp) appStore().dispatch(addNotificationPush({ ...next, channelId: "vdp" }));
  takeFromTray(ringNotificationId(next.objectId));
}

/** Offers whoever still waits at another door, once a visitor has gone. */
export function offerNextRing() {
  setTimeout(offerInApp, DOUBLE_PRESS);
}

/** `left`: who waited when the user went. Whoever has rung since, the phone has shown by itself. */
async function showByPhone(left: readonly CallPayload[]) {
  // iOS has shown the message by itself.
  if (phoneOS() !== "android") return;
  for (const ring of waitingRings()) {
    const id = ringNotificationId(ring.objectId);
    // Who has left it where it filled the screen sees it no more, but doesn't want it back there.
    const wasOnScreen = left.includes(ring) && fillsScreen(id);
    if (!wasOnScreen && (await notifications.isShown(id))) continue;
    await showInTray({ ...(await ringNotification(ring)), fullScreenComponent: undefined });
  }
}

/** Whoever rings is heard where the user goes meanwhile: in the app, or among the phone's notifications. */
export function letRingsFollowUser() {
  takeOldRings();
  subscribeToRingEnds(takeOldRings);
  subscribeToRingEnds(offerNextRing);
  appState.subscribe(async (state) => {
    const left = waitingRings();
    await callActivity.wait(SETTLING);
    if (appState.current() !== state) return;
    if (state === "active") {
      takeOldRings();
      offerInApp();
    }
    if (state === "background") await showByPhone(left);
  });
}
