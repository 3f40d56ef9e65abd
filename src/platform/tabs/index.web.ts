import { browserStorage } from "../web/browserStorage";
import type { ChangeAccount } from "./types";

/** All tabs share one account. A tab that changes the account writes a new stamp here. */
const STAMP = "accountStamp";

let stamp = browserStorage.getItem(STAMP);
const isCurrent = () => browserStorage.getItem(STAMP) === stamp;

function claimAccount() {
  stamp = crypto.randomUUID();
  browserStorage.setItem(STAMP, stamp);
}

export const changeAccount: ChangeAccount = async (change) => {
  claimAccount();
  try {
    return await change();
  } finally {
    // A tab that has started meanwhile may have read half of the change: the new stamp restarts it.
    claimAccount();
  }
};

function startAnew(): Promise<never> {
  window.location.reload();
  return new Promise(() => undefined);
}

window.addEventListener("storage", () => {
  if (!isCurrent()) startAnew();
});

/**
 * Runs `work`, which reads or writes what belongs to the account. Never resolves once another tab has changed the
 * account: a session's renewal would otherwise use the new account's password, or leave the new account with
 * the old one's session.
 */
export async function inSameAccount<T>(work: () => Promise<T>): Promise<T> {
  if (!isCurrent()) return startAnew();
  const result = await work();
  return isCurrent() ? result : startAnew();
}
