import { LOG } from "@/logger";
import { notifications } from "@/platform/notifications";
import { push } from "@/platform/push";
import { storage } from "@/platform/storage";
import { setNotificationPushToken } from "@/store/actions";
import { appStore } from "@/store/appStore";
import { inTurn, orAfter } from "@/timing";

/** Kept on the phone: whether an account knows its push token. */
const ENTRY = "pushToken";
/** The one in use does. */
const TOLD = "told";
/** One that has left does, and has to lose it. */
const OWED = "owed";

/** No sign-in waits longer for the push service. */
const PATIENCE = 5000;

/** How many tokens have died since the start. */
let deaths = 0;

const changeEntry = (before: string, change: () => Promise<void>) =>
  inTurn(ENTRY, async () => {
    if ((await storage.get(ENTRY)) !== before) return false;
    await change();
    return true;
  });

/** Takes the token from an account that has left. Where the push service can't be reached, the next chance counts. */
export const payOwedToken = (): Promise<void> =>
  inTurn("death of a push token", async () => {
    if (!(await changeEntry(OWED, async () => undefined))) return;
    await push.deleteToken();
    deaths += 1;
    // An iPhone has shown by itself what has come since.
    await notifications.cancelAll().catch(() => undefined);
    await changeEntry(OWED, () => storage.remove(ENTRY));
  }).catch((error) => LOG.debug("The push token lives on", error));

/** An account leaves this phone, and must not reach it any more. An iPhone would show its visitors by itself. */
export async function giveUpToken(): Promise<void> {
  await changeEntry(TOLD, () => storage.set(ENTRY, OWED)).catch(() => undefined);
  await payOwedToken();
}

/** The phone's push token, or nothing when the push service refuses. */
export async function getFCMToken(): Promise<string | undefined> {
  let token: string | undefined;
  try {
    token = await push.getToken();
  } catch (error) {
    LOG.error("No push token", error);
  }
  appStore().dispatch(setNotificationPushToken(token));
  return token;
}

/**
 * The token for an account that is being entered. What is owed is paid before: an account that was told a dead one hears
 * of no visitor. Where that takes too long, and then kills this one, it has to be told again.
 */
export async function tellToken(tellAgain: () => void): Promise<string | undefined> {
  const payment = payOwedToken();
  await orAfter(PATIENCE, payment);
  await inTurn(ENTRY, () => storage.set(ENTRY, TOLD)).catch(() => undefined);
  const before = deaths;
  const token = await getFCMToken();
  payment.then(() => deaths !== before && tellAgain());
  return token;
}
