import { getRepairs } from "@/capabilities/scheduling";
import { store } from "@/cloud/store";

async function repair(accountId: number) {
  if (!(await getRepairs(accountId))) return;
  const { takeUpRepairs } = await import("./tables/rare");
  await takeUpRepairs(accountId);
}

/** Once an account's home is known, its schedules are looked after that the app was closed on. */
export function repairSchedules(): () => void {
  let last: number | undefined;
  return store.subscribe(() => {
    const { user, objects } = store.getState();
    const account = user.loggedIn && objects.isKnown ? (user.id ?? user.userId) : undefined;
    if (account === last) return;
    last = account;
    if (account !== undefined && account >= 0) repair(account).catch(() => undefined);
  });
}
