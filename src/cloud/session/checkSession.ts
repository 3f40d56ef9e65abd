import { plainAction } from "@/store/actions";
import { getUserCredentials, type PasswordCredentials, type SocialCredentials } from "../credentials";
import { appStore } from "../injectedStore";
import { getRooms } from "../rooms";
import { googleAuth } from "../socialSignIn";
import { login, startWs } from "./signIn";
import { watchSignOut } from "./signOuts";
import { fillUserInfos } from "./userInfos";

/** True: signed in. 401: the stored credentials no longer work. Nothing: the cloud was out of reach. */
export type SessionCheck = true | { errCode: 401 } | undefined;

const NO_CREDENTIALS = -12;

function isRefused(errCode: number): boolean {
  return errCode === 400 || errCode === 401;
}

async function signInAgain(credentials: PasswordCredentials | SocialCredentials): Promise<number> {
  if ("password" in credentials) return (await login(credentials.login, credentials.password)).errCode;
  const { login: provider, tokenValue, tokenIssuer } = credentials;
  const { errCode } = await login(provider, undefined, undefined, { tokenValue, tokenIssuer });
  if (errCode === 200 || provider !== "google") return errCode;
  // Google's tokens live for an hour: the phone may have a fresh one.
  return (await googleAuth().catch(() => undefined)) ? 200 : errCode;
}

async function check(hasSignedOut: () => boolean): Promise<SessionCheck> {
  const store = appStore();
  const credentials = await getUserCredentials(store);
  if ("error" in credentials) {
    return Promise.reject({ errCode: NO_CREDENTIALS, errMessage: credentials.error });
  }

  let { errCode } = await getRooms();
  if (isRefused(errCode)) {
    errCode = await signInAgain(credentials);
    const isOutOfReach = errCode === -1 || errCode === 504;
    if (errCode !== 200 && !isOutOfReach) return { errCode: 401 };
  }
  if (errCode !== 200 || hasSignedOut()) return undefined;

  await fillUserInfos("tokenIssuer" in credentials);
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
