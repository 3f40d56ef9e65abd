import { plainAction } from "@/store/actions";
import { appStore } from "@/store/appStore";
import { orAfter } from "@/timing";
import { getUserCredentials } from "../credentials";
import { getRooms } from "../rooms";
import { askAgain } from "./renewal";
import { isChoosing, startWs } from "./signIn";
import { shareWork } from "./signOuts";
import { fillUserInfos } from "./userInfos";

/** True: signed in. 401: the stored credentials no longer work. Nothing: the cloud was out of reach. */
type SessionCheck = true | { errCode: 401 } | undefined;

const NO_CREDENTIALS = -12;
/** Rings are shown to whoever is signed in: they can't wait for an account's name. */
const NAME_PATIENCE = 1000;

async function check(hasSignedOut: () => boolean): Promise<SessionCheck> {
  if (isChoosing()) return undefined;
  const store = appStore();
  const credentials = await getUserCredentials(store);
  if ("error" in credentials) {
    return Promise.reject({ errCode: NO_CREDENTIALS, errMessage: credentials.error });
  }

  // A session that has expired is renewed on the way.
  const { errCode } = await askAgain(getRooms);
  // Whoever was refused is signed out by now.
  if (errCode === 401) return { errCode };
  if (errCode !== 200 || hasSignedOut()) return undefined;

  await orAfter(NAME_PATIENCE, fillUserInfos("tokenIssuer" in credentials));
  if (hasSignedOut()) return undefined;
  // The renewal may have found a new address.
  const email = store.getState().user.email || credentials.login;
  store.dispatch(plainAction("USER::LOGGED_IN", { loggedIn: true, email }));
  await startWs();
  return true;
}

/**
 * Asks the cloud whether the stored session still holds, and signs in again once when it has expired.
 * Start-up, refreshes and push messages may ask at the same time: they share one check, since each new
 * sign-in would replace the session of the one before. Rejects when no credentials are stored.
 */
export const checkUserIsGranted = shareWork(check);
