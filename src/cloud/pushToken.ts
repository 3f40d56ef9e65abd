import { LOG } from "@/logger";
import { notifications } from "@/platform/notifications";
import { push } from "@/platform/push";
import { storage } from "@/platform/storage";
import { setNotificationPushToken } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { inTurn, orAfter } from "@/timing";

/** Kept on the phone: the push token that the account in use was told, or one of the two marks below. */
const ENTRY = "pushToken";
/** A sign-in with the present token is unanswered: its account may know the token. */
const TELLING = "telling";
/** An account that has left this phone knows the present token, which has to be deleted. */
const OWED = "owed";

/** How long a sign-in waits for the push service, in ms. */
const PATIENCE = 5000;

/** Resolves to the entry after the change. */
const changeEntry = (change: (entry: string | null) => string | null) =>
  inTurn(ENTRY, async () => {
    const before = await storage.get(ENTRY);
    const entry = change(before);
    if (entry !== before) await (entry === null ? storage.remove(ENTRY) : storage.set(ENTRY, entry));
    return entry;
  });
const readEntry = () => changeEntry((entry) => entry);

/** Removes the messages that an iPhone has shown by itself since the account left. What the app has shown stays. */
async function takeBackMessages() {
  for (const { id, notification } of await notifications.shownByPhone())
    if (!notification.channelId) await notifications.cancel(id);
}

/**
 * Deletes the push token if an account that has left still knows it. When the push service can't be reached, the next
 * call tries again. Resolves to `false` while such an account still knows the token.
 */
export const deleteOwedToken = (): Promise<boolean> =>
  inTurn("death of a push token", async () => {
    if ((await readEntry()) !== OWED) return true;
    await push.deleteToken();
    await takeBackMessages().catch(() => undefined);
    await changeEntry((entry) => (entry === OWED ? null : entry));
    return true;
  }).catch((error) => {
    LOG.debug("The push token lives on", error);
    return false;
  });

/**
 * Called when an account leaves this phone. Its messages must not arrive any more: an iPhone would show them by itself.
 */
export async function giveUpToken(): Promise<void> {
  await changeEntry((entry) => entry && OWED).catch(() => undefined);
  await deleteOwedToken();
}

/** Resolves to the phone's push token, or to `undefined` when the push service refuses. */
export async function getFCMToken(): Promise<string | undefined> {
  let token: string | undefined;
  try {
    token = await push.getToken();
  } catch (error) {
    // `undefined`: the last attempt has failed, too. Each sign-in asks again, and a phone without network tries many.
    if (appState().notificationPush.token !== undefined) LOG.error("No push token", error);
  }
  appStore().dispatch(setNotificationPushToken(token));
  return token;
}

async function prepareToken() {
  if (!(await deleteOwedToken())) return undefined;
  await changeEntry((entry) => entry ?? TELLING).catch(() => undefined);
  return getFCMToken();
}

/**
 * The token for an account that is signing in. If an account that has left still knows the token, it is replaced first:
 * that account would otherwise go on reaching the phone, or the new one would be told a token that is about to die. If
 * there is no token yet, `findUntoldToken` finds it later.
 */
export const getTokenToTell = () => orAfter(PATIENCE, prepareToken());

/** Notes which token the account was told, if any, once its sign-in has been answered. */
export const noteToldToken = (token: string | undefined) =>
  changeEntry((entry) => token ?? (entry === TELLING ? null : entry)).catch(() => undefined);

/**
 * The token that the account in use still has to be told: the push service was out of reach at the sign-in, or has
 * replaced the token since. Rejects while the push service is out of reach.
 */
export async function findUntoldToken(): Promise<string | undefined> {
  if (!(await deleteOwedToken())) throw new Error("An account that has left still has the token");
  const token = await push.getToken();
  const told = await readEntry().catch(() => token);
  return token === told ? undefined : token;
}
