import { notifications } from "@/platform/notifications";
import { plainAction } from "@/store/actions";
import { appStore } from "@/store/appStore";
import { deleteUserCredentials, forgetSession, setIsTester } from "../credentials";
import { killSocket } from "../events/connection";
import { giveUpToken } from "../pushToken";
import { signOutGoogle } from "./identityTokens";
import { noteSignOut, sayFarewells, watchSignOut } from "./signOuts";

/**
 * All that ends on this phone with an account, whichever way that ends: its user signs out or deletes it, the cloud
 * refuses him, or another account is chosen.
 */
export function leaveAccount() {
  // Calls. Their doors hear of it if the session still holds.
  sayFarewells();
  // Work that waits for the account, and what other parts of the app keep of it (`whenAccountEnds`).
  noteSignOut();
  killSocket();
  // The home that is shown, its loading, and the looks at what was being saved.
  appStore().dispatch(plainAction("USER::LOGGED_OUT", { loggedIn: false, email: "" }));
  // Messages about visitors, including those that an iPhone has shown by itself.
  notifications.cancelAll().catch(() => undefined);
  giveUpToken();
}

async function forget(keepsAccount: boolean) {
  leaveAccount();
  signOutGoogle();
  // Begun at once, because the credentials of whoever signs in next must be stored after this.
  const forgetting = keepsAccount ? forgetSession() : deleteUserCredentials();
  await setIsTester(false);
  await forgetting;
}

/** Only `true` keeps the credentials and the chosen server. */
export async function logout(keep?: boolean): Promise<true> {
  const hasSignedOut = watchSignOut();
  const farewells = sayFarewells();
  if (farewells) await farewells;
  // Whoever has chosen an account meanwhile keeps it.
  if (!hasSignedOut()) await forget(keep === true);
  return true;
}

/** Signs out a user whose credentials the cloud refuses, but keeps them: the next start tries them once more. */
export const leaveRefused = () => forget(true);
