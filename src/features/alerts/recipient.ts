import { Api } from "@/cloud/Api";
import { getUserCredentials } from "@/cloud/credentials";
import { appStore } from "@/cloud/injectedStore";
import { addObjectAction } from "@/cloud/loading/loadingQueue";
import { codeOf } from "@/cloud/results";
import { getObjectById } from "@/store/selectors";
import type { NotificationPA } from "./payload";

/** A ring is over before a network that doesn't answer has been given up. */
const SESSION_PATIENCE = 5000;
const NO_SUCH_RECORD = [403, 404];

const isSignedIn = () => appStore().getState().user.loggedIn;

/**
 * Whether somebody is signed in, for a message that may have started the app. Only missing or refused credentials
 * speak against it: without network the session may still hold.
 */
export async function hasSession(): Promise<boolean> {
  const check = Api.checkUserIsGranted().then(
    (answer) => answer === true || answer === undefined,
    () => false,
  );
  if (isSignedIn()) return true;
  return new Promise((resolve) => {
    const patience = setTimeout(resolve, SESSION_PATIENCE, true);
    check.then((answer) => {
      clearTimeout(patience);
      resolve(answer);
    });
  });
}

/** Messages name no account: they count for who is signed in, and for devices that he has. */
export async function concernsUser({ objectId }: NotificationPA): Promise<boolean> {
  const store = appStore();
  if (!isSignedIn() && "error" in (await getUserCredentials(store))) return false;
  if (!objectId || getObjectById(store.getState(), objectId)) return true;
  // Not loaded yet, added a moment ago, or another account's.
  if (NO_SUCH_RECORD.includes(codeOf(await Api.getObject(objectId)))) return false;
  await addObjectAction(objectId, store.dispatch);
  return true;
}
