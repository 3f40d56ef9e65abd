import { getAccountId } from "@/store/selectors";
import type { RootState } from "@/store/state";

/** The account whose home is known, while the network is there. */
export function readyAccount(state: RootState): number | undefined {
  const { user, objects, network } = state;
  const account = getAccountId(state);
  const isReady = user.loggedIn && objects.isKnown && network.isInternetReachable !== false;
  return isReady && account >= 0 ? account : undefined;
}
