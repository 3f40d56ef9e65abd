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
  // Calls. Their doors hear of it where the session still holds.
  sayFarewells();
  // Work that waits for the account, and what other parts of the app keep of it (`whenAccountEnds`).
  noteSignOut();
  killSocket();
  // The home that is shown, its loading, and the looks at what was being saved.
  appStore().dispatch(plainAction("USER::LOGGED_OUT", { loggedIn: false, email: "" }));
  // Visitors and their pictures, those among them that an iPhone has shown by itself.
  notifications.cancelAll().catch(() => undefined);
  giveUpToken();
}

async function forget(keepsAccount: boolean) {
  leaveAccount();
  signOutGoogle();
  // At once: whoever signs in next is written down after that.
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

/**
 * The cloud refuses who is stored here. The next start tries him once more; until then he is signed out like any other,
 * and without a session no message is his.
 */
export const leaveRefused = () => forget(true);
