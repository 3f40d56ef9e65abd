import { getAims } from "@/cloud/aims/keptAims";
import { resumeAims } from "@/cloud/aims/pursueAim";
import { store } from "@/cloud/store";

async function resume(accountId: number) {
  if (!Object.keys(await getAims(accountId)).length) return;
  const { aimKinds } = await import("./tables/rare");
  await resumeAims(accountId, aimKinds);
}

/** Once an account's home is known, and whenever the network returns, what was being saved is taken up again. */
export function takeUpAims(): () => void {
  let last: number | undefined;
  return store.subscribe(() => {
    const { user, objects, network } = store.getState();
    const isReady = user.loggedIn && objects.isKnown && network.isInternetReachable !== false;
    const account = isReady ? (user.id ?? user.userId) : undefined;
    if (account === last) return;
    last = account;
    if (account !== undefined && account >= 0) resume(account).catch(() => undefined);
  });
}
