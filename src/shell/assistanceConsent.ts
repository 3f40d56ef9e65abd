import { Api } from "@/cloud/Api";
import { watchSignOut } from "@/cloud/session/signOuts";
import { userSetAssInProgress } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";

/**
 * Answers false when the cloud didn't take the consent; the flag is then what it was before. The flag ends with the app:
 * nobody could tell after a restart whether the customer service is still at work.
 */
export async function sendAssistanceConsent(consent: boolean): Promise<boolean> {
  const before = appState().user.assInProgress;
  const hasSignedOut = watchSignOut();
  appStore().dispatch(userSetAssInProgress(consent));
  const wasTaken = await Api.updateAssAccess(consent);
  // Nobody is left to ask again.
  if (wasTaken || hasSignedOut()) return true;
  appStore().dispatch(userSetAssInProgress(before));
  return false;
}
