import { Api } from "@/cloud/Api";
import { getUserCredentials } from "@/cloud/credentials";
import { payOwedToken } from "@/cloud/pushToken";
import { codeOf } from "@/cloud/results";
import { appState, appStore } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { orAfter } from "@/timing";
import type { NotificationPA } from "./payload";

/** A ring is over before a cloud that doesn't answer has been given up: better one that may be somebody else's. */
const PATIENCE = 3000;
const NO_SUCH_RECORD = [403, 404];

const isSignedIn = () => appState().user.loggedIn;

const isSignedOut = async () => !isSignedIn() && "error" in (await getUserCredentials(appStore()));

/**
 * Whether somebody is signed in, for a message that may have started the app. Without network the session that he has
 * may still hold. Whom the cloud has refused has none: he hears nothing until it takes him again.
 */
export async function hasSession(): Promise<boolean> {
  if (await isSignedOut()) {
    // An account that has left still knows this phone, and the network is there.
    payOwedToken();
    return false;
  }
  const mayHold = appState().user.s2_token !== "";
  const check = Api.checkUserIsGranted().then(
    (answer) => answer === true || (answer === undefined && mayHold),
    () => false,
  );
  return isSignedIn() || orAfter(PATIENCE, check, mayHold);
}

/** Reads a record that is not loaded yet, was added a moment ago, or is another account's. */
async function isReadable(objectId: string): Promise<boolean> {
  if (NO_SUCH_RECORD.includes(codeOf(await Api.getObject(objectId)))) return false;
  await Api.addObjectAction(objectId, appStore().dispatch);
  return true;
}

/** Messages name no account: they count for who is signed in, and for devices that he has. */
export async function concernsUser({ objectId }: NotificationPA): Promise<boolean> {
  if (await isSignedOut()) return false;
  if (!objectId || getObjectById(appState(), objectId)) return true;
  return orAfter(PATIENCE, isReadable(objectId), true);
}
