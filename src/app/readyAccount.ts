import { getAccountId } from "@/store/selectors";
import type { RootState } from "@/store/state";

/** Returns the account once its home is known, as long as there is a network. */
export function readyAccount(state: RootState): number | undefined {
  const { user, objects, network } = state;
  const account = getAccountId(state);
  const isReady = user.loggedIn && objects.isKnown && network.isInternetReachable !== false;
  return isReady && account >= 0 ? account : undefined;
}
