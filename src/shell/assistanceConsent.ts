import { updateAssAccess } from "@/cloud/session/account";
import { store } from "@/cloud/store";
import { userSetAssInProgress } from "@/store/actions";

/** Answers false when the cloud didn't take the consent; the flag is then what it was before. */
export async function sendAssistanceConsent(consent: boolean): Promise<boolean> {
  const before = store.getState().user.assInProgress;
  store.dispatch(userSetAssInProgress(consent));
  const wasTaken = await updateAssAccess(consent);
  if (!wasTaken) store.dispatch(userSetAssInProgress(before));
  return wasTaken;
}
