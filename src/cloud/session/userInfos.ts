import { userFillInfos } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { readPreferences } from "../preferences";
import { succeeded } from "../results";
import { getUserInfos } from "./account";
import { watchSignOut } from "./signOuts";

/** Tells the store whose session this is. Answers what the cloud holds of the user's settings, if it says so. */
export async function fillUserInfos(isSocialAccount = false) {
  const hasSignedOut = watchSignOut();
  const [account, preferences] = await Promise.all([getUserInfos(), readPreferences()]);
  const data = succeeded(account) ? account.res?.data : undefined;
  if (!data || hasSignedOut()) return undefined;
  const { name, google_pin: googleHomePin } = preferences?.User ?? {};
  // The name that the user has chosen goes before the account's own. While it can't be read, the one that is shown stays.
  const known = preferences ? name : appState().user.userName || undefined;
  const userName = known ?? data.userName ?? "";
  appStore().dispatch(
    userFillInfos({
      userId: data.userId,
      userName,
      ...(isSocialAccount && { socialLoginEmail: data.login }),
    }),
  );
  return preferences && { userName, googleHomePin };
}
