import type { RootState } from "@/store/state";

/** The account whose home is known, while the network is there. */
export function readyAccount({ user, objects, network }: RootState): number | undefined {
  const isReady = user.loggedIn && objects.isKnown && network.isInternetReachable !== false;
  const account = isReady ? (user.id ?? user.userId) : -1;
  return account >= 0 ? account : undefined;
}
