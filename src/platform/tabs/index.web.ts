import { browserStorage } from "../web/browserStorage";
import type { ChangeAccount } from "./types";

/** All tabs share one account. Whichever changes it writes a new stamp here. */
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
    // A tab that has started meanwhile may have read half of it.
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
 * Reads or writes what belongs to the account. It never comes back once another tab has changed the account: a renewal
 * that is under way would else take up the new one's password, or leave it the old one's session.
 */
export async function inSameAccount<T>(work: () => Promise<T>): Promise<T> {
  if (!isCurrent()) return startAnew();
  const result = await work();
  return isCurrent() ? result : startAnew();
}
