/*
 * Watches the store for a change of the ready account and then takes up the aims kept for it. The
 * script with the aim kinds is imported only if there are such aims.
 */
import { reportLearntBefore } from "@/capabilities/boards";
import { getAims } from "@/cloud/aims/keptAims";
import { tellLateSavesWith } from "@/cloud/aims/looks";
import { resumeAims } from "@/cloud/aims/pursueAim";
import { store } from "@/cloud/store";
import { resumeAssistance } from "@/shell/assistanceConsent";
import { tellSaved } from "@/shell/followSave";
import { readyAccount } from "./readyAccount";

async function resume(accountId: number) {
  resumeAssistance(accountId);
  reportLearntBefore().catch(() => undefined);
  if (!Object.keys(await getAims(accountId)).length) return;
  const { aimKinds } = await import("./tables/rare");
  await resumeAims(accountId, aimKinds);
}

/** Resumes unfinished saves once an account's home is known, and whenever the network returns. */
export function takeUpAims(): () => void {
  let last: number | undefined;
  tellLateSavesWith(tellSaved);
  return store.subscribe(() => {
    const account = readyAccount(store.getState());
    // The store calls this after every dispatch. Losing the account sets `last` to `undefined`, so
    // the same account is resumed again when it comes back.
    if (account === last) return;
    last = account;
    if (account !== undefined) resume(account).catch(() => undefined);
  });
}
