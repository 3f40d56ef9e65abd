import { plainAction } from "@/store/actions";
import { appStore } from "@/store/appStore";
import { orAfter } from "@/timing";
import { getUserCredentials } from "../credentials";
import { getRooms } from "../rooms";
import { askAgain } from "./renewal";
import { startWs } from "./signIn";
import { watchSignOut } from "./signOuts";
import { fillUserInfos } from "./userInfos";

/** True: signed in. 401: the stored credentials no longer work. Nothing: the cloud was out of reach. */
export type SessionCheck = true | { errCode: 401 } | undefined;

const NO_CREDENTIALS = -12;
/** Rings are shown to whoever is signed in: they can't wait for an account's name. */
const NAME_PATIENCE = 1000;

async function check(hasSignedOut: () => boolean): Promise<SessionCheck> {
  const store = appStore();
  const credentials = await getUserCredentials(store);
  if ("error" in credentials) {
    return Promise.reject({ errCode: NO_CREDENTIALS, errMessage: credentials.error });
  }

  // A session that has expired is renewed on the way.
  const { errCode } = await askAgain(getRooms);
  if (errCode === 401) return { errCode };
  if (errCode !== 200 || hasSignedOut()) return undefined;

  await orAfter(NAME_PATIENCE, fillUserInfos("tokenIssuer" in credentials));
  if (hasSignedOut()) return undefined;
  store.dispatch(plainAction("USER::LOGGED_IN", { loggedIn: true, email: credentials.login }));
  await startWs();
  return true;
}

let running: { answer: Promise<SessionCheck>; hasSignedOut: () => boolean } | undefined;

/**
 * Asks the cloud whether the stored session still holds, and signs in again once when it has expired.
 * Start-up, refreshes and push messages may ask at the same time: they share one check, since each new
 * sign-in would replace the session of the one before. Rejects when no credentials are stored.
 */
export function checkUserIsGranted(): Promise<SessionCheck> {
  if (!running || running.hasSignedOut()) {
    const hasSignedOut = watchSignOut();
    const started = { hasSignedOut, answer: check(hasSignedOut) };
    const forget = () => {
      if (running === started) running = undefined;
    };
    started.answer.then(forget, forget);
    running = started;
  }
  return running.answer;
}
