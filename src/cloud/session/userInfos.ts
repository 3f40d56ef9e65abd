import { plainAction, userFillInfos } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getAccountId } from "@/store/selectors";
import { getUserCredentials, replaceLogin } from "../credentials";
import { readPreferences } from "../preferences";
import { succeeded } from "../results";
import { getUserInfos } from "./account";
import { watchSignOut } from "./signOuts";

/** Tells the store whose session this is. Answers what the cloud holds of the user's settings, if it says so. */
export async function fillUserInfos() {
  const { dispatch } = appStore();
  const hasSignedOut = watchSignOut();
  // Read first: an address that is changed here from now on is newer than the cloud's answer.
  const credentials = await getUserCredentials(appStore());
  const readingPreferences = readPreferences();
  const account = await getUserInfos();
  const data = succeeded(account) ? account.res?.data : undefined;
  if (!data || hasSignedOut()) return undefined;
  const { userId, login } = data;
  // Another phone may have changed the address. The old one would open no further session.
  if ("password" in credentials && login && (await replaceLogin(credentials.login, login)) && !hasSignedOut())
    dispatch(plainAction("USER::LOGGED_IN", { loggedIn: true, email: login }));
  // What was being saved is taken up before the user's settings are known.
  if (getAccountId(appState()) < 0)
    dispatch(userFillInfos({ userId, userName: appState().user.userName ?? "" }));

  const preferences = await readingPreferences;
  if (hasSignedOut()) return undefined;
  const { name, google_pin: googleHomePin } = preferences?.User ?? {};
  // The name that the user has chosen goes before the account's own. While it can't be read, the one that is shown stays.
  const known = preferences ? name : appState().user.userName || undefined;
  const userName = known ?? data.userName ?? "";
  const isSocialAccount = "tokenIssuer" in credentials;
  dispatch(userFillInfos({ userId, userName, ...(isSocialAccount && { socialLoginEmail: login }) }));
  return preferences && { userName, googleHomePin };
}
