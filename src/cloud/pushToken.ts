import { LOG } from "@/logger";
import { notifications } from "@/platform/notifications";
import { push } from "@/platform/push";
import { storage } from "@/platform/storage";
import { setNotificationPushToken } from "@/store/actions";
import { appStore } from "@/store/appStore";
import { inTurn, orAfter } from "@/timing";

/** Kept on the phone: the push token that the account in use was told, or one of these. */
const ENTRY = "pushToken";
/** An account may know the present one: its sign-in is still to be answered. */
const TELLING = "telling";
/** An account that has left knows the present one, which has to die. */
const OWED = "owed";

/** No sign-in waits longer for the push service. */
const PATIENCE = 5000;

/** Answers what is kept from then on. */
const changeEntry = (change: (entry: string | null) => string | null) =>
  inTurn(ENTRY, async () => {
    const before = await storage.get(ENTRY);
    const entry = change(before);
    if (entry !== before) await (entry === null ? storage.remove(ENTRY) : storage.set(ENTRY, entry));
    return entry;
  });
const readEntry = () => changeEntry((entry) => entry);

/**
 * Takes the token from an account that has left. Where the push service can't be reached, the next chance counts. Answers
 * whether no such account has it any more.
 */
export const payOwedToken = (): Promise<boolean> =>
  inTurn("death of a push token", async () => {
    if ((await readEntry()) !== OWED) return true;
    await push.deleteToken();
    // An iPhone has shown by itself what has come since.
    await notifications.cancelAll().catch(() => undefined);
    await changeEntry((entry) => (entry === OWED ? null : entry));
    return true;
  }).catch((error) => {
    LOG.debug("The push token lives on", error);
    return false;
  });

/** An account leaves this phone, and must not reach it any more. An iPhone would show its visitors by itself. */
export async function giveUpToken(): Promise<void> {
  await changeEntry((entry) => entry && OWED).catch(() => undefined);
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

async function prepareToken() {
  if (!(await payOwedToken())) return undefined;
  await changeEntry((entry) => entry ?? TELLING).catch(() => undefined);
  return getFCMToken();
}

/**
 * The token for an account that is being entered. What is owed is paid before: an account that was told a dead one hears
 * of no visitor, and one that has left would go on reaching whoever is told its own. Without any, the account is told later
 * (`findUntoldToken`).
 */
export const getTokenToTell = () => orAfter(PATIENCE, prepareToken());

/** The sign-in was answered: the account was told this token, or none. */
export const noteToldToken = (token: string | undefined) =>
  changeEntry((entry) => token ?? (entry === TELLING ? null : entry)).catch(() => undefined);

/**
 * The token that the account in use still has to be told: at its sign-in the push service was out of reach, or it has
 * replaced the token since. Rejects while the push service is out of reach.
 */
export async function findUntoldToken(): Promise<string | undefined> {
  if (!(await payOwedToken())) throw new Error("An account that has left still has the token");
  const token = await push.getToken();
  const told = await readEntry().catch(() => token);
  return token === told ? undefined : token;
}
