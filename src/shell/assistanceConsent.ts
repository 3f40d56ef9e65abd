import { deleteKey, getKey, setKey } from "@/cloud/credentials";
import { updateAssAccess } from "@/cloud/session/account";
import { watchSignOut } from "@/cloud/session/signOuts";
import { userSetAssInProgress } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";

/** The cloud can't be asked whether the customer service has access to an account: this phone remembers. */
const entryOf = (accountId: number) => `assistance_${accountId}`;

/** Answers false when the cloud didn't take the consent; the flag is then what it was before. */
export async function sendAssistanceConsent(consent: boolean): Promise<boolean> {
  const { assInProgress: before, id, userId } = appState().user;
  const hasSignedOut = watchSignOut();
  appStore().dispatch(userSetAssInProgress(consent));
  const wasTaken = await updateAssAccess(consent);
  // Nobody is left to ask again.
  if (!wasTaken && hasSignedOut()) return true;
  if (!wasTaken) appStore().dispatch(userSetAssInProgress(before));
  else {
    const entry = entryOf(id ?? userId);
    await (consent ? setKey(entry, true) : deleteKey(entry)).catch(() => undefined);
  }
  return wasTaken;
}

/** Shows an access that was left open, also after a restart. */
export async function restoreAssistance(accountId: number) {
  const isOpen = await getKey<boolean>(entryOf(accountId));
  const { id, userId } = appState().user;
  if (isOpen && (id ?? userId) === accountId) appStore().dispatch(userSetAssInProgress(true));
}
