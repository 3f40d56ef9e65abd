import { Api } from "@/cloud/Api";
import { getUserCredentials } from "@/cloud/credentials";
import { codeOf } from "@/cloud/results";
import { appState, appStore } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { orAfter } from "@/timing";
import type { NotificationPA } from "./payload";

/** A ring is over before a cloud that doesn't answer has been given up: better one that may be somebody else's. */
const PATIENCE = 3000;
const NO_SUCH_RECORD = [403, 404];

const isSignedIn = () => appState().user.loggedIn;

/**
 * Whether somebody is signed in, for a message that may have started the app. Only missing or refused credentials
 * speak against it: without network the session may still hold.
 */
export async function hasSession(): Promise<boolean> {
  const check = Api.checkUserIsGranted().then(
    (answer) => answer === true || answer === undefined,
    () => false,
  );
  return isSignedIn() || orAfter(PATIENCE, check, true);
}

/** Reads a record that is not loaded yet, was added a moment ago, or is another account's. */
async function isReadable(objectId: string): Promise<boolean> {
  if (NO_SUCH_RECORD.includes(codeOf(await Api.getObject(objectId)))) return false;
  await Api.addObjectAction(objectId, appStore().dispatch);
  return true;
}

/** Messages name no account: they count for who is signed in, and for devices that he has. */
export async function concernsUser({ objectId }: NotificationPA): Promise<boolean> {
  const store = appStore();
  if (!isSignedIn() && "error" in (await getUserCredentials(store))) return false;
  if (!objectId || getObjectById(store.getState(), objectId)) return true;
  return orAfter(PATIENCE, isReadable(objectId), true);
}
